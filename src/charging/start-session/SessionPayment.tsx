import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { isSelectedPaymentMethodCard } from '@/backend/payments';
import type { ChargePayment } from '@/charging/rules';
import { useChoosePayment } from '@/charging/session-buttons/useChoosePayment';
import { Alert, SpacingComponent } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { ChosenPaymentMethod } from '@/payments/payment-choice/ChosenPaymentMethod';

interface SessionPaymentProps {
  payment: ChargePayment;
  isChangeable: boolean;
}

/** What pays for the charge, and the way to another choice. */
export const SessionPayment = ({ payment, isChangeable }: SessionPaymentProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const change = useChoosePayment(payment);
  const { paymentId, paymentType } = payment;
  const isBalanceForgotten =
    !!paymentId &&
    isSelectedPaymentMethodCard(paymentType) &&
    payment.isBalanceOffered &&
    payment.balanceAmount > 0;

  // Nothing pays, and nothing has to.
  if (!payment.isNeeded && !payment.paymentType && !payment.offered.length) {
    return <SpacingComponent />;
  }
  return (
    <View style={{ gap: theme.spacingS, marginVertical: theme.spacingS }}>
      <ChosenPaymentMethod payment={payment} disabled={!isChangeable} onChange={change} />
      {isBalanceForgotten && (
        <Alert
          type="warning"
          title={t('session:start.warnings.credit-card-billing-when-balance-available')}
        />
      )}
    </View>
  );
};
