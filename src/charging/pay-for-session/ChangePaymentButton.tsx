import { useTranslation } from 'react-i18next';

import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { useAppNavigation } from '@/shared';

/** Leads to what else could pay, or to a first card. */
export const ChangePaymentButton = ({ isCrossOperator }: { isCrossOperator: boolean }) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { defaultPayment } = usePaymentMethods();

  const change = () => {
    // A member's default method pays at another operator's, and that is chosen among all methods.
    if (isCrossOperator && isAuthenticated) return navigate(ScreenName.PaymentMethods);
    navigate(ScreenName.PaymentSessionMethods, { skipBalance: true, isCrossOperator });
  };
  const add = () => navigate(ScreenName.AddPaymentMethod, { presentationMode: 'card' });

  return (
    <Button type="secondary" onPress={defaultPayment ? change : add}>
      {defaultPayment
        ? t('session:summary.change-payment-method')
        : t('popups:title.FirstPaymentMethod')}
    </Button>
  );
};
