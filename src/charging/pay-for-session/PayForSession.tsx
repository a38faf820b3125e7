/*
 * Shows why money is still due, how much, and the buttons that can settle it. The session's fields
 * go through `getPartPaid` and `getTextForPayment` to become heading and message, while `payment`
 * decides what pays and which other ways are offered. Paying runs through `usePayNow`, which also
 * reports the result, so nothing here waits for it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { requiresSCA } from '@/backend/payments';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';
import { DecidedButton } from '@/shared/DecidedButton';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { getPartPaid, getTextForPayment } from './getTextForPayment';
import type { SessionPayment } from './usePaymentForSession';
import { usePayNow } from './usePayNow';

/**
 * The fields bear the session's own names. `stopReason`, `failureReason` and `paymentStatus`
 * aren't used here by themselves: they are gathered as `reasons` and handed on to the text.
 */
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
  payment: SessionPayment;
}

/** Says why a charge isn't paid and lets the driver make up for it. */
export const PayForSession = ({
  sessionId,
  payment,
  scaPendingTransaction,
  currency,
  amountDue,
  totalAmount,
  ...reasons
}: PayForSessionProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // The outer `payment` also holds the decision and the ways to change; the inner one is the
  // choice itself. Without a `paymentId` there is nothing to pay with and the button is disabled.
  const { paymentId, isBalanceOnly } = payment.payment;
  const amountDueFormatted = formatFieldPrice(amountDue, currency);
  // The mutation is shared by session id, so `isPaying` is still true for a driver who leaves
  // during a payment and comes back.
  const { payNow, isPaying } = usePayNow(sessionId);

  // Reckoned from the bare amounts, before any formatting: 20 in total with 5 due means 15 paid,
  // which is a part.
  const { amountPaid, hasPaidPartially } = getPartPaid({ totalAmount, amountDue });
  const { headerText, message } = getTextForPayment({
    ...reasons,
    t,
    allowPaymentMethod: !isBalanceOnly,
    amountDueFormatted,
    amountPaidFormatted: formatFieldPrice(amountPaid, currency),
    isScaRequired: requiresSCA(scaPendingTransaction),
    hasPaidPartially,
  });

  // Where only the balance is taken, the amount gets no line of its own, because the message
  // already names it. The payment settings reach `payNow` through the button's decision, so they
  // are those the decision was made on.
  return (
    <View style={styles.column}>
      <Typography type="h1" bold style={styles.text}>
        {headerText}
      </Typography>
      <Typography type="bodyBig" style={styles.text}>
        {message}
      </Typography>
      {!isBalanceOnly && (
        <Typography bold style={styles.text}>
          {`${t('pay-for-session:amount-due')} ${amountDueFormatted}`}
        </Typography>
      )}
      <DecidedButton
        decision={payment.decision}
        isLoading={isPaying}
        disabled={!paymentId}
        onPress={({ methods }) => paymentId && void payNow(paymentId, methods.settings)}
      >
        {t('pay-for-session:pay-now')}
      </DecidedButton>
      <WaysOut payment={payment} />
    </View>
  );
};

/** Lead to what else could pay, to a first card or, where no card is taken, to more balance. */
const WaysOut = ({
  payment: { payment, change, addCard },
}: Pick<PayForSessionProps, 'payment'>) => {
  // Changing and adding a first card never show together: the first needs an offer or methods that
  // are still missing, the second needs methods that are there and no offer. Topping up depends on
  // `isBalanceOnly` alone and can stand beside either.
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // If loading ends without any methods, the change button keeps its place where cards are taken.
  // It is disabled then, unless something is offered.
  const { paymentMethods, isLoading } = usePaymentMethods();
  // It mustn't come up beneath the finger that pays.
  const isExpected = !paymentMethods && payment.areCardsTaken;
  return (
    <>
      {payment.isBalanceOnly && (
        <Button type="secondary" onPress={() => navigate(ScreenName.TopUpBalance)}>
          {t('pay-for-session:top-up-balance')}
        </Button>
      )}
      {(isExpected || !!payment.offered.length) && (
        <Button
          type="secondary"
          isLoading={isLoading}
          disabled={isExpected && !isLoading}
          onPress={() => change()}
        >
          {t('session:summary.change-payment-method')}
        </Button>
      )}
      {!!paymentMethods && !payment.offered.length && payment.areCardsTaken && (
        <Button type="secondary" onPress={addCard}>
          {t('popups:title.FirstPaymentMethod')}
        </Button>
      )}
    </>
  );
};

/**
 * The gap also parts the buttons of `WaysOut`, since its fragment adds no view of its own around
 * them.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({ column: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
