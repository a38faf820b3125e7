import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useAppSelector, type RootState } from '@/core/store';

import { selectCarsOnCable } from './charges';
import { useGetActiveSessionQuery } from './SessionEndpoints';
import { hasActiveRunningSession, hasSessionEnded } from './sessionStatus';

const selectIsAnyRunning = (state: RootState) =>
  Object.values(selectCarsOnCable(state)).some(({ status }) => hasActiveRunningSession(status));

/** Draws its component anew only when a charge begins or ends. */
export function useHasRunningSession() {
  const isAnyRunning = useAppSelector(selectIsAnyRunning);
  return useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData, isFetching, isError }) => {
      const { status } = currentData?.session ?? {};
      // The one on show is over, and the backend hasn't said yet whether his other car's is next.
      const isNextUnclear = hasSessionEnded(status) && (isFetching || isError);
      return { isRunning: isNextUnclear ? isAnyRunning : hasActiveRunningSession(status) };
    },
  }).isRunning;
}
