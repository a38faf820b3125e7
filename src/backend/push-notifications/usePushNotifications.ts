import { useEffect, useState, useSyncExternalStore } from 'react';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { useAppDispatch } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import { device } from '@/platform/device';

import { moveBankQuestion } from '../wallet/bankQuestion';
import { Actions, listeners, type Listener } from './notificationActions';
import { useUpdateDeviceMutation } from './PushNotificationsEndpoints';
import { PushService } from './PushService';

export function usePushNotifications() {
  const { notifications } = useSettings();
  const registerListeners = useRegisterListeners();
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
    /** For the component that the signed-in user's screens live in. Gives what ends it. */
    subscribe: () => {
      init();
      return registerListeners();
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

function useRegisterListeners() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  return () => {
    const openTopUp: Listener = ({ paymentTransactionId } = {}) => {
      dispatch(moveBankQuestion(paymentTransactionId));
      navigate(ScreenName.MyBalanceStack, {
        screen: ScreenName.TopUpBalance,
        params: { scaTransactionId: paymentTransactionId },
        initial: false,
      });
    };
    listeners.set(Actions.TOP_UP_3DS, openTopUp);
    // The navigator goes with its user. The next one's may be there already.
    return () => {
      if (listeners.get(Actions.TOP_UP_3DS) === openTopUp) listeners.delete(Actions.TOP_UP_3DS);
    };
  };
}
