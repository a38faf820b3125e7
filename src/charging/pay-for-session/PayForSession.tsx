import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { requiresSCA } from '@/backend/payments';
import { usePaymentMethodAllowed } from '@/payments/payment-choice/usePaymentMethodAllowed';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { ChargingSessionSchema, EVSESchema, Identifier } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { getTextForPayment } from './getTextForPayment';
import { usePaymentForSession } from './usePaymentForSession';
import { usePayNow } from './usePayNow';

interface PayForSessionProps extends Pick<
  ChargingSessionSchema,
  | 'scaPendingTransaction'
  | 'stopReason'
  | 'failureReason'
  | 'paymentStatus'
  | 'currency'
  | 'amountDue'
  | 'totalAmount'
> {
  sessionId: Identifier;
  evseOperatorId?: EVSESchema['operatorId'];
}

/** Says why a charge isn't paid and lets the driver make up for it. */
export const PayForSession = ({
  sessionId,
  evseOperatorId,
  scaPendingTransaction,
  currency,
  amountDue,
  totalAmount,
  ...reasons
}: PayForSessionProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const allowPaymentMethod = usePaymentMethodAllowed();
  const { paymentId, isCrossOperator } = usePaymentForSession(evseOperatorId);
  const { payNow, isPaying } = usePayNow(sessionId);

  const total = totalAmount ?? 0;
  const amountPaid = total - amountDue;
  const { headerText, message } = getTextForPayment({
    ...reasons,
    t,
    allowPaymentMethod,
    amountDueFormatted: formatFieldPrice(amountDue, currency),
    amountPaidFormatted: formatFieldPrice(amountPaid, currency),
    isScaRequired: requiresSCA(scaPendingTransaction),
    hasPaidPartially: amountPaid > 0 && amountPaid < total,
  });

  return (
    <View style={styles.column}>
      <Typography type="h1" bold style={styles.text}>
        {headerText}
      </Typography>
      <Typography type="bodyBig" style={styles.text}>
        {message}
      </Typography>
      <Button
        isLoading={isPaying}
        disabled={!paymentId}
        onPress={() => paymentId && void payNow(paymentId)}
      >
        {t('pay-for-session:pay-now')}
      </Button>
      <ChangePaymentButton isCrossOperator={isCrossOperator} />
    </View>
  );
};

/** Leads to what else could pay, or to a first card. */
const ChangePaymentButton = ({ isCrossOperator }: { isCrossOperator: boolean }) => {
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

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ column: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
