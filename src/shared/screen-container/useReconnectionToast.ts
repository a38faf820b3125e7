import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useToast } from '@/design_system/components';

import { useNetworkConnection } from './useNetworkConnection';

/** Says when the connection is back. */
export function useReconnectionToast() {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const { wasOffline, isOnline } = useNetworkConnection();

  useEffect(() => {
    if (wasOffline && isOnline) showSuccessToast(t('connection-error:restored'));
  }, [wasOffline, isOnline, showSuccessToast, t]);
}
