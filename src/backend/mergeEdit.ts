/** What a form hands over to be saved. */
export interface Edit<Values = Record<string, unknown>> {
  /** By the driver. */
  changes: Values;
  /** What the form shows where nothing was stored. */
  proposed?: Values;
}

/**
 * All that a form shows, since operators check it as a whole. What the driver hasn't changed is sent as the backend
 * holds it by now: it may have changed since the form was opened.
 */
export function mergeEdit<Stored extends object>(
  stored: Stored | null | undefined,
  { changes, proposed = {} }: Edit,
) {
  const isOpen = ([name]: [string, unknown]) => !stored?.[name as keyof Stored];
  return {
    ...stored,
    ...Object.fromEntries(Object.entries(proposed).filter(isOpen)),
    ...changes,
  };
}
