import { useRoute, type RouteProp } from '@react-navigation/native';

import { decidedBy } from '@/core/api/decidedBy';
import type { AppParamList, ChosenMethod } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import type { Payable } from './decidePayment';
import { usePayment } from './usePayment';

type Picker = NonNullable<AppParamList['PaymentSessionMethods']>;
type Owner = RouteProp<AppParamList, 'SessionSummary' | 'EditRfIdTag' | 'RfIdManualCreate'>;

/**
 * What pays for the one thing that a screen is about, and the way to another choice. That lives in the
 * screen's own parameters: it ends with the visit, and nothing else is ever paid by it.
 */
export function useOwnPayment(payable: Payable & Pick<Picker, 'type'>, earlierId?: ChosenMethod) {
  const { key, params } = useRoute<Owner>();
  const { navigate } = useAppNavigation();
  const paymentId = params?.paymentId ?? earlierId;
  const { decision } = usePaymentMethods();
  return {
    payment: usePayment(payable, { paymentId }),
    /** For who sends it: what the driver has chosen has to be known. */
    decision: decidedBy({ methods: params?.paymentId ? decision : undefined }),
    addCard: () =>
      navigate(ScreenName.AddPaymentMethod, { presentationMode: 'card', screenKey: key }),
    change: (presentationMode?: Picker['presentationMode']) =>
      navigate(ScreenName.PaymentSessionMethods, {
        ...payable,
        presentationMode,
        paymentId,
        screenKey: key,
      }),
  };
}
