import type { Identifier } from '@/platform/backend-client';

/** An id can be a number here and a text there. */
export const isSameId = (one?: Identifier | null, other?: Identifier | null) =>
  String(one ?? '') === String(other ?? '');
