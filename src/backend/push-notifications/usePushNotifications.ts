import { useEffect, useState, useSyncExternalStore } from 'react';

import { useSettings } from '@/core/settings/useSettings';
import type { Identifier } from '@/platform/backend-client';
import { device } from '@/platform/device';

import { useUpdateDeviceMutation } from './PushNotificationsEndpoints';
import { PushService } from './PushService';
import { useRegisterListeners } from './useRegisterListeners';

export function usePushNotifications() {
  const { notifications } = useSettings();
  const { register } = useRegisterListeners();
  const [isInCharge, setIsInCharge] = useState(false);
  useDeviceRegistration(isInCharge ? notifications?.id : undefined);

  const isOffered = isInCharge && !!notifications;
  useEffect(() => {
    if (isOffered) void PushService.start();
  }, [isOffered]);

  /** Waits for settings with a push service, if there are none yet. */
  const init = () => setIsInCharge(true);

  return {
    init,
    requestPermission: PushService.requestPermission,
    /** For the component that the signed-in user's screens live in. */
    subscribe: () => {
      register();
      init();
    },
  };
}

/** Tells the operator of the device, and of every change. A failure waits for the next one. */
function useDeviceRegistration(integrationId?: Identifier | null) {
  const { id, isEnabled } = useSyncExternalStore(PushService.subscribe, PushService.getState);
  const [updateDevice] = useUpdateDeviceMutation();

  useEffect(() => {
    if (!id || !integrationId) return;
    void device.uniqueId().then((uniqueId) =>
      updateDevice({
        model: device.modelName,
        manufacturer: device.manufacturer,
        device: uniqueId,
        pushNotificationToken: id,
        pushEnabled: isEnabled,
        integrationId,
      }),
    );
  }, [id, isEnabled, integrationId, updateDevice]);
}
