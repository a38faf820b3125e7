import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useToast } from '@/design_system/components';

import { useNetworkConnection } from './useNetworkConnection';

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
