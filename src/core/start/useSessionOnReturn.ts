import { useEffect } from 'react';

import { hasActiveRunningSession } from '@/backend/session/hasActiveRunningSession';

import { useAppState } from '../app-state/useAppState';
import type { useStartReads } from './useStartReads';

/** While the app was away, it missed how the running session went on. */
export function useSessionOnReturn({
  currentData,
  refetch,
}: ReturnType<typeof useStartReads>['activeSession']) {
  const { isAppStateBackToForeground } = useAppState();
  const isRunning = hasActiveRunningSession(currentData?.session?.status);

  useEffect(() => {
    if (isRunning && isAppStateBackToForeground) void refetch();
  }, [isRunning, isAppStateBackToForeground, refetch]);
}
