import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { isSelectedPaymentMethodCard } from '@/backend/payments';
import type { ChargePayment } from '@/charging/rules';
import { useActiveSession, useStart } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, SpacingComponent } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { ChosenPaymentMethod } from '@/payments/payment-choice/ChosenPaymentMethod';
import { SessionStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

const { Failed, Finished, Expired, Unknown } = SessionStatusEnum;
const LEAVES_CHOICE = new Set<unknown>([undefined, Failed, Finished, Expired, Unknown]);

const selectStatus = (session?: ChargingSessionSchema) => ({ status: session?.status });

interface SessionPaymentProps {
  payment: ChargePayment;
}

/** What pays for the charge, and the way to another choice. */
export const SessionPayment = ({ payment }: SessionPaymentProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const { status } = useActiveSession(selectStatus);
  const { paymentId, paymentType, place } = payment;
  const { isLoadingStart } = useStart(place.evseId);

  const isChangeable = LEAVES_CHOICE.has(status) && !isLoadingStart;
  const isBalanceForgotten =
    !!paymentId &&
    isSelectedPaymentMethodCard(paymentType) &&
    payment.isBalanceOffered &&
    payment.balanceAmount > 0;

  const change = () => {
    // The default method pays at another operator's, and that is chosen among all methods.
    if (place.isCrossOperator) return navigate(ScreenName.PaymentMethods);
    navigate(ScreenName.PaymentSessionMethods, { presentationMode: 'modal', ...place });
  };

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
