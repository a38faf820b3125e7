/**
 * Leaves the session unchecked: narrow it before reading a field.
 */
export type ActiveSessionResultSchema = { session: unknown };
