import type { Identifier } from '@/platform/backend-client';

/** A number that none of the records has. */
export const nextId = (records: { id?: Identifier | null }[]) =>
  Math.max(0, ...records.map(({ id }) => Number(id ?? 0))) + 1;
