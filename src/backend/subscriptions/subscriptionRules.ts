import {
  PaymentTransactionStatusEnum,
  UserSubscriptionStatusEnum,
  type Identifier,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { requiresSCA } from '../payments/paymentRules';

type Subscription = UserSubscriptionSchema | null | undefined;

export const hasPlan = (subscription: Subscription, planId: Identifier) =>
  isSameId(subscription?.plan.id, planId);

/** Whether the driver can use the plan and has paid for it. */
export const isPlanActive = (subscription: Subscription, planId: Identifier) =>
  hasPlan(subscription, planId) &&
  subscription?.status === UserSubscriptionStatusEnum.Active &&
  !subscription.isCancelled &&
  !subscription.hasFailedPayment;

export const isCancelled = (subscription: Subscription) =>
  !subscription ||
  subscription.isCancelled ||
  subscription.status === UserSubscriptionStatusEnum.Cancelled;

/** An active one that has been cancelled isn't renewed any more: for its driver it is a cancelled one. */
export const getToldStatus = ({
  status,
  isCancelled,
}: Pick<UserSubscriptionSchema, 'status' | 'isCancelled'>) =>
  isCancelled && status === UserSubscriptionStatusEnum.Active
    ? UserSubscriptionStatusEnum.Cancelled
    : status;

/** Whether the backend has begun a payment since, whatever has become of it. */
export const hasNewPayment = (subscription: Subscription, earlier?: Subscription) =>
  !!subscription?.pendingTransaction &&
  subscription.pendingTransaction.id !== earlier?.pendingTransaction?.id;

export const isPaymentPending = (subscription: Subscription) =>
  subscription?.pendingTransaction?.status === PaymentTransactionStatusEnum.Pending;

/** Whether the bank is at work and needs nobody's help. A further payment would be a second one. */
export const isBeingPaid = (subscription: Subscription) =>
  isPaymentPending(subscription) && !requiresSCA(subscription?.pendingTransaction);

/** What is due for the plan is paid, or the bank is at work. */
export const isPaid = (subscription: Subscription, earlier?: Subscription) =>
  !!subscription &&
  // Who doesn't pay for the next plan may be back with his last one.
  hasPlan(subscription, (earlier ?? subscription).plan.id) &&
  (!subscription.hasFailedPayment ||
    (hasNewPayment(subscription, earlier) && isBeingPaid(subscription)));

/** kWh to two decimals; negative when more was used. */
export const getRemainingAllowance = (allowance: number, usage: number) =>
  Number((allowance - usage).toFixed(2));
