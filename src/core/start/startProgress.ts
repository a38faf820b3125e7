import type { AppDispatch, RootState } from '../store';
import { isUpgradeRequired } from '../upgrade/isUpgradeRequired';
import { startReads } from './startReads';

const selectDueReads = (state: RootState) =>
  Object.values(startReads)
    .filter(({ isDue }) => isDue(state))
    .map((read) => ({ ...read, result: read.select(state) }));

/** How far the start has come. */
export function selectStartProgress(state: RootState) {
  const reads = selectDueReads(state);
  // To an app that is too old, the backend may refuse the rest as well.
  const isOutdated = isUpgradeRequired(startReads.upgrade.select(state).error);
  return {
    isBootstrapping: reads.some(
      ({ isAwaited, result }) => isAwaited && (result.isLoading || result.isUninitialized),
    ),
    hasError: !isOutdated && reads.some(({ isNeeded, result }) => isNeeded && result.isError),
  };
}

/** Asks again for what has failed. */
export const revalidateStart = () => (dispatch: AppDispatch, getState: () => RootState) =>
  selectDueReads(getState())
    .filter(({ isRetried, result }) => isRetried && result.isError)
    .forEach(({ askAgain }) => dispatch(askAgain()));
