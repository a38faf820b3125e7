type Plain = string | number | boolean | null | undefined | unknown[];

/** Any part of a record. Lists are replaced whole. */
export type Part<Value> = Value extends Plain ? Value : { [Key in keyof Value]?: Part<Value[Key]> };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const lay = (part: unknown, record: unknown): unknown => {
  if (part === undefined) return record;
  if (!isRecord(record) || !isRecord(part)) return part;
  const changed = Object.entries(part).map(([key, value]) => [
    key,
    lay(value, Object.hasOwn(record, key) ? record[key] : undefined),
  ]);
  return Object.fromEntries([...Object.entries(record), ...changed]);
};

/** The record with the part laid over it, at every depth. Neither of them changes. */
export const overlay = <Value>(record: Value, part?: NoInfer<Part<Value>>): Value =>
  lay(part, record) as Value;
