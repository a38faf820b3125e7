/*
 * Gives a `register` function that puts the top-up listener under its one key in the shared
 * `listeners`, so a later call replaces the earlier listener and its `navigate`.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

import { Actions, listeners } from './notificationActions';

export function useRegisterListeners() {
  const { navigate } = useAppNavigation();

  /** Takes over from a navigator that has gone with its user. */
  const register = () => {
    listeners.set(Actions.TOP_UP_3DS, (params) =>
      navigate(ScreenName.MyBalanceStack, {
        screen: ScreenName.TopUpBalance,
        params: { scaTransactionId: params?.paymentTransactionId },
        initial: false,
      }),
    );
  };

  return { register, listeners };
}
