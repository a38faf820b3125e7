import { useEffect, useReducer } from 'react';

import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppSelector } from '@/core/store';

/** `wasOffline` and `isOnline` are both true for one render: the one that follows each return. */
export function useNetworkConnection() {
  const isOffline = useAppSelector(selectIsOffline);
  const [wasOffline, remember] = useReducer((_earlier, current: boolean) => current, isOffline);
  useEffect(() => remember(isOffline), [isOffline]);

  return { isOffline, wasOffline, isOnline: !isOffline };
}
