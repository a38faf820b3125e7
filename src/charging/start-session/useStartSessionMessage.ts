import { useEffect } from 'react';

import { PushService } from '@/backend/push-notifications/PushService';
import { useSettings } from '@/core/settings/useSettings';
import { UserStorage } from '@/core/storage';
import type { EVSESchema } from '@/platform/backend-client';

import { getOneSignalStartSessionInAppMessage } from './getOneSignalStartSessionInAppMessage';

/** Lets the operator say something to drivers who are about to charge. */
export function useStartSessionMessage(evse?: EVSESchema) {
  const { oneSignal } = useSettings();
  useEffect(() => {
    const message = getOneSignalStartSessionInAppMessage(
      evse,
      oneSignal,
      UserStorage.getUserShouldSeeOneSignalMessages(),
    );
    if (message) void PushService.addTrigger(message.triggerKey, message.triggerValue);
  }, [evse, oneSignal]);
}
