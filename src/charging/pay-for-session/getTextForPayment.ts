/*
 * Builds the heading and the message for a charge that isn't fully paid. The heading follows from
 * the cause alone; the message joins up to four paragraphs, of which `explain` writes the central
 * one. Amounts come in formatted, and whether a part was paid is settled beforehand by
 * `getPartPaid`.
 */
import type { TFunction } from 'i18next';

import {
  PaymentStatusEnum,
  StopReasonEnum,
  type ChargingSessionSchema,
} from '@/platform/backend-client';

interface PaymentSituation extends Pick<
  ChargingSessionSchema,
  'stopReason' | 'paymentStatus' | 'failureReason'
> {
  t: TFunction;
  /** Whether the operator takes money from anything but the balance. */
  allowPaymentMethod: boolean;
  amountDueFormatted: string;
  amountPaidFormatted: string;
  isScaRequired: boolean;
  hasPaidPartially: boolean;
}

/** Of what a charge has cost. Nothing and all are no part of it. */
export function getPartPaid({
  totalAmount,
  amountDue,
}: Pick<ChargingSessionSchema, 'totalAmount' | 'amountDue'>) {
  const total = totalAmount ?? 0;
  const amountPaid = total - amountDue;
  return { amountPaid, hasPaidPartially: amountPaid > 0 && amountPaid < total };
}

/** Why money is still due, and how much. */
export function getTextForPayment(situation: PaymentSituation) {
  const { t, stopReason, failureReason, hasPaidPartially, amountPaidFormatted } = situation;
  const stopText =
    stopReason === StopReasonEnum.BalanceExceeded && t('session:summary.balance_exceeded');
  // The order is the order of reading: why the charge stopped, the reason given, what to do, what
  // is already paid. What doesn't apply is false or empty and is filtered out, so it leaves no
  // gap.
  const paragraphs = [
    stopText,
    failureReason,
    explain(situation),
    hasPaidPartially && `${t('session:summary.amount-paid')} ${amountPaidFormatted}`,
  ];
  return {
    headerText: getPaymentHeading(situation),
    message: paragraphs.filter(Boolean).join('\n\n'),
  };
}

/**
 * Leaves out the amounts, so a heading can be had without them.
 */
type Cause = Pick<PaymentSituation, 't' | 'stopReason' | 'allowPaymentMethod' | 'isScaRequired'>;

/** What it is about, in a few words. */
export function getPaymentHeading({ t, stopReason, allowPaymentMethod, isScaRequired }: Cause) {
  // The order decides: a used-up balance outranks an operator who takes nothing else, and both
  // outrank the bank's demand.
  if (stopReason === StopReasonEnum.BalanceExceeded) return t('pay-for-session:session-stopped');
  if (!allowPaymentMethod) return t('pay-for-session:balance-title');
  return isScaRequired ? t('pay-for-session:sca-title') : t('pay-for-session:title');
}

function explain(situation: PaymentSituation) {
  const { t, allowPaymentMethod, amountDueFormatted, paymentStatus, isScaRequired } = situation;
  if (!allowPaymentMethod) {
    return t('pay-for-session:balance-description', { amount_due: amountDueFormatted });
  }
  // Each status but a failure is explained as a part payment, even if the bank asks for
  // confirmation; the heading then still speaks of the bank.
  if (paymentStatus !== PaymentStatusEnum.Failed) return t('pay-for-session:partially-paid');
  return isScaRequired ? t('pay-for-session:sca-description') : t('pay-for-session:description');
}
