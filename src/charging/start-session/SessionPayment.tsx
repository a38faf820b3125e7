import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { isSelectedPaymentMethodCard } from '@/backend/payments';
import { SessionCacheKeys, useStartSessionMutation } from '@/backend/session';
import type { useSessionPaymentMethod } from '@/payments/payment-choice/useSessionPaymentMethod';
import { useActiveSession } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { ChosenPaymentMethod } from '@/payments/payment-choice/ChosenPaymentMethod';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
} from '@/platform/backend-client';

const { Failed, Finished, Expired, Unknown } = SessionStatusEnum;
const LEAVES_CHOICE = new Set<unknown>([undefined, Failed, Finished, Expired, Unknown]);

const selectStatus = (session?: ChargingSessionSchema) => ({ status: session?.status });

interface SessionPaymentProps {
  evse: EVSESchema;
  isCrossOperator: boolean;
  payment: ReturnType<typeof useSessionPaymentMethod>;
}

/** What pays for the charge, and the way to another choice. */
export const SessionPayment = ({ evse, isCrossOperator, payment }: SessionPaymentProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const { status } = useActiveSession(selectStatus);
  const [, { isLoading: isStarting }] = useStartSessionMutation({
    fixedCacheKey: SessionCacheKeys.StartSession,
  });
  const { hasPaymentMethod } = usePaymentMethods();
  const { paymentType, isBalance, balanceAmount } = payment;

  const canPay = hasPaymentMethod || isBalance;
  const hasChoice = hasPaymentMethod || (isBalance && balanceAmount > 0);
  const isChangeable = LEAVES_CHOICE.has(status) && !isStarting;
  const isCard = !!paymentType && !isBalance && isSelectedPaymentMethodCard(paymentType);
  const hint = isBalance
    ? t('session:start.payment-method-balance-label')
    : t('session:start.payment-method-label');

  const change = () => {
    // The default method pays at another operator's, and that is chosen among all methods.
    if (isCrossOperator) return navigate(ScreenName.PaymentMethods);
    navigate(ScreenName.PaymentSessionMethods, {
      presentationMode: 'modal',
      corporateId: evse.corporateBillingAsDefaultPaymentMethod,
      evseId: evse.id,
    });
  };

  return (
    <View style={{ gap: theme.spacingS, marginVertical: theme.spacingS }}>
      <ChosenPaymentMethod
        hint={hint}
        method={canPay ? payment : undefined}
        hasChoice={hasChoice}
        disabled={!isChangeable}
        onChange={change}
      />
      {isCard && !isCrossOperator && balanceAmount > 0 && (
        <Alert
          type="warning"
          title={t('session:start.warnings.credit-card-billing-when-balance-available')}
        />
      )}
    </View>
  );
};
