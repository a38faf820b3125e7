import { queriesIn } from './api';

/** Whether an answer of the operation is still to come, also because the last try has failed. */
export function isBeingRead(operation: string, state: unknown) {
  return Object.values(queriesIn(state)).some(
    (entry) => entry?.endpointName === operation && entry.status !== 'fulfilled',
  );
}
