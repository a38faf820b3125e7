import { useEffect, useReducer } from 'react';
import { useTranslation } from 'react-i18next';

import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';

/** `wasOffline` and `isOnline` are both true for one render: the one that follows each return. */
export function useNetworkConnection() {
  const isOffline = useAppSelector(selectIsOffline);
  const [wasOffline, remember] = useReducer((_earlier, current: boolean) => current, isOffline);
  useEffect(() => remember(isOffline), [isOffline]);

  return { isOffline, wasOffline, isOnline: !isOffline };
}

// Each screen of a stack has a frame of its own, but the driver reads the news once.
let isReturnAnnounced = true;

/** Says when the connection is back. */
export function useReconnectionToast() {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const { wasOffline, isOnline } = useNetworkConnection();

  useEffect(() => {
    if (!isOnline) {
      isReturnAnnounced = false;
    } else if (wasOffline && !isReturnAnnounced) {
      isReturnAnnounced = true;
      showSuccessToast(t('connection-error:restored'));
    }
  }, [wasOffline, isOnline, showSuccessToast, t]);
}
