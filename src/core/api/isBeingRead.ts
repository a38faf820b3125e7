import type { api } from './api';

/** Whether an answer of the operation is still to come, also because the last try has failed. */
export function isBeingRead(operation: string, state: unknown) {
  const { queries } = (state as { api: ReturnType<typeof api.reducer> }).api;
  return Object.values(queries).some(
    (entry) => entry?.endpointName === operation && entry.status !== 'fulfilled',
  );
}
