import type { ChargePayment } from '@/charging/rules';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

/** Leads to the choice of what pays for the next charge. */
export function useChoosePayment({ place }: ChargePayment) {
  const { navigate } = useAppNavigation();
  return () => {
    // The default method pays at another operator's, and that is chosen among all methods.
    if (place.isCrossOperator) return navigate(ScreenName.PaymentMethods);
    navigate(ScreenName.PaymentSessionMethods, { presentationMode: 'modal', ...place });
  };
}
