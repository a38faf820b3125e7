import type { Identifier, OpaqueRecord, PaginatedResponseSchema } from './records/common';

/**
 * Looks at what has come in, before anybody believes it: gives it as the type that it has inside, or
 * throws. `operations` and `liveEvents` say what each answer and event is, and what its records can't
 * do without. All other fields may be missing.
 */
export type Check<Value> = (value: unknown) => Value;

/** Whatever it is, the app doesn't look at it. */
export const unread: Check<unknown> = (value) => value;

export const text: Check<string> = (value) =>
  typeof value === 'string' ? value : refuse('text', value);

export const flag: Check<boolean> = (value) =>
  typeof value === 'boolean' ? value : refuse('flag', value);

export const id: Check<Identifier> = (value) => (typeof value === 'number' ? value : text(value));

/** Latitude and longitude, joined by a comma. */
export const position: Check<string> = (value) => {
  const degrees = text(value).split(',').map(parseFloat);
  return degrees.filter(Number.isFinite).length === 2 ? text(value) : refuse('position', value);
};

export const record = <Value extends OpaqueRecord>(value: unknown) => {
  // Some backends write an empty record as an empty list.
  const found = Array.isArray(value) && !value.length ? {} : value;
  if (typeof found !== 'object' || !found || Array.isArray(found)) return refuse('record', value);
  return found as Value;
};

type Fields<Value> = { [Name in keyof Value]?: Check<Value[Name]> };

/** A record some of whose fields are checked too. */
export const recordWith =
  <Value extends OpaqueRecord>(fields: Fields<NoInfer<Value>>): Check<Value> =>
  (value) => {
    const found: OpaqueRecord = { ...record(value) };
    for (const name in fields) found[name] = fields[name]!(found[name]);
    return found as Value;
  };

/** What has come in, or nothing where it can't be used. */
export function findUsable<Item>(check: Check<Item>, item: unknown): Item[] {
  try {
    return [check(item)];
  } catch {
    return [];
  }
}

/** Items by their keys. One that can't be used is left out. */
export const mapOf =
  <Item>(check: Check<NoInfer<Item>>): Check<Record<string, Item>> =>
  (value) =>
    Object.fromEntries(
      Object.entries(record(value)).flatMap(([key, item]) =>
        findUsable(check, item).map((found) => [key, found]),
      ),
    );

/** Nothing counts as an empty list, and an item that can't be used is left out. */
export const listOf =
  <Item>(check: Check<Item>): Check<Item[]> =>
  (value) => {
    const items = value ?? [];
    if (!Array.isArray(items)) return refuse('list', value);
    return items.flatMap((item) => findUsable(check, item));
  };

export const list = <Item extends OpaqueRecord>(value: unknown) => listOf(record<Item>)(value);

/** One page of a longer list. */
export const pageOf = <Item>(check: Check<Item>): Check<PaginatedResponseSchema<Item>> =>
  orEmpty(recordWith({ data: listOf(check) }));

export const page = <Item extends OpaqueRecord>(value: unknown) => pageOf(record<Item>)(value);

/** For what a write leaves: nothing doesn't tell. */
export const given =
  <Value>(check: Check<NoInfer<Value>>): Check<Value> =>
  (value) =>
    check(value ?? refuse('answer', value));

/** Nothing counts as a record without fields. */
export const orEmpty =
  <Value>(check: Check<NoInfer<Value>>): Check<Value> =>
  (value) =>
    check(value ?? {});

/** There may be none. Something else is a failure. */
export const ifAny =
  <Value>(check: Check<NoInfer<Value>>): Check<Value | undefined> =>
  (value) =>
    value === null || value === undefined ? (value as undefined) : check(value);

/** The record does without one that can't be used. */
export const optional =
  <Value>(check: Check<NoInfer<Value>>): Check<Value | undefined> =>
  (value) =>
    findUsable(ifAny<Value>(check), value)[0];

function refuse(expected: string, value: unknown): never {
  throw new TypeError(`No ${expected} but ${Array.isArray(value) ? 'a list' : typeof value}`);
}
