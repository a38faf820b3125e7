import type { Identifier } from '@/platform/backend-client';

/** The backend is asked for locations by a record whose keys are their ids. */
export const toIdsPayload = (ids: readonly Identifier[]): Record<string, ''> =>
  Object.fromEntries(ids.map((id) => [id, '']));
