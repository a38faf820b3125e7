import { useRoute, type RouteProp } from '@react-navigation/native';

import type { PaymentChoice } from '@/backend/payments';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

import type { Payable } from './decidePayment';
import { usePayment } from './usePayment';

type Picker = NonNullable<AppParamList['PaymentSessionMethods']>;
type Owner = RouteProp<AppParamList, 'SessionSummary' | 'EditRfIdTag' | 'RfIdManualCreate'>;

/**
 * What pays for the one thing that a screen is about, and the way to another choice. That lives in the
 * screen's own parameters: it ends with the visit, and nothing else is ever paid by it.
 */
export function useOwnPayment(
  payable: Payable & Pick<Picker, 'type'>,
  earlierId?: PaymentChoice['paymentId'],
) {
  const { key, params } = useRoute<Owner>();
  const { navigate } = useAppNavigation();
  const paymentId = params?.paymentId ?? earlierId;
  return {
    payment: usePayment(payable, { paymentId }),
    change: (presentationMode?: Picker['presentationMode']) =>
      navigate(ScreenName.PaymentSessionMethods, {
        ...payable,
        presentationMode,
        paymentId,
        screenKey: key,
      }),
  };
}
