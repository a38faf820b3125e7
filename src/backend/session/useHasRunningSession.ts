import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';

import { hasActiveRunningSession } from './hasActiveRunningSession';
import { useGetActiveSessionQuery } from './SessionEndpoints';

/** Draws its component anew only when a charge begins or ends. */
export function useHasRunningSession() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { isRunning } = useGetActiveSessionQuery(undefined, {
    skip: !isAuthenticated && !isAdHoc,
    selectFromResult: ({ currentData }) => ({
      isRunning: hasActiveRunningSession(currentData?.session?.status),
    }),
  });
  return isRunning;
}
