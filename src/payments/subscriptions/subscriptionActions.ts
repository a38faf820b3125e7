import { isSameId } from '@/backend/isSameId';
import { requiresSCA } from '@/backend/payments';
import { hasPlan, isPaymentPending } from '@/backend/subscriptions';
import { getResponseStatus } from '@/core/api';
import {
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  type Identifier,
  type SubscriptionPlanSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

/** What a driver can do about a plan. */
export const ActionType = {
  Activate: 'activate',
  ReNew: 'renew',
  Switch: 'switch',
  Cancel: 'cancel',
  /** Pays what could not be taken from him. */
  Failed: 'failed',
  /** The same for a pre-paid plan: what nobody has paid for begins anew, at today's price. */
  BeginAnew: 'begin anew',
} as const;
export type ActionType = (typeof ActionType)[keyof typeof ActionType];

/** Ends a payment that waits for the bank's question to be answered. It isn't asked about. */
export const CALL_OFF = 'call off';
export type Change = ActionType | typeof CALL_OFF;

/** What he is asked before it is done. */
export interface Question {
  type: ActionType;
  plan: Pick<SubscriptionPlanSchema, 'id' | 'name'>;
}

/** How things stand. Both are missing as long as nobody knows. */
export interface Situation {
  /** Null without one. */
  subscription?: UserSubscriptionSchema | null;
  /** On offer now. */
  plans?: SubscriptionPlanSchema[];
}

export interface Consequence {
  /** Can name the amount due. */
  text?: string;
  /** Says what the driver has to do, which takes time to read. */
  isLong?: boolean;
  /** The backend's own words take its place. */
  isReasonTold?: boolean;
  /** Stays on the screen: the driver has to do something about it. */
  remark?: string;
  /** In the place of all words, unless the driver has turned to something else. */
  asksForCard?: boolean;
  /** The same sheet can be confirmed again. */
  keepsSheet?: boolean;
}

type Answers = Partial<Record<number, Consequence>> & {
  done: string;
  /** Any other answer, or none. */
  otherwise: Consequence;
};

const activation = (done: string, failed: string, unbilled: string): Answers => ({
  done,
  404: { text: unbilled, isLong: true, keepsSheet: true },
  412: { text: failed, asksForCard: true, keepsSheet: true },
  // The driver has told his bank, and has no plan yet.
  428: { text: 'subscriptionPlans:alerts.activation_failed', keepsSheet: true },
  otherwise: { text: failed, isReasonTold: true },
});

/** What each answer of the backend does to the sheet that has asked for it. */
export const answers: Record<Change, Answers> = {
  [ActionType.Activate]: activation(
    'subscriptionPlans:alerts.activation_success',
    'subscriptionPlans:alerts.activation_failed',
    'subscriptionPlans:unable_to_bill_when_activate_message',
  ),
  [ActionType.ReNew]: activation(
    'subscriptionPlans:alerts.renewal_success',
    'subscriptionPlans:alerts.renewal_failed',
    'subscriptionPlans:unable_to_bill_when_switch_message',
  ),
  [ActionType.Switch]: activation(
    'subscriptionPlans:alerts.activation_success',
    'subscriptionPlans:alerts.activation_failed',
    'subscriptionPlans:unable_to_bill_when_switch_message',
  ),
  [ActionType.Cancel]: {
    done: 'subscriptionPlans:alerts.cancellation_success',
    404: {
      text: 'subscriptionPlans:alerts.cancellation_failed',
      remark: 'subscriptionPlans:unable_to_bill_when_cancel_message',
    },
    otherwise: { text: 'subscriptionPlans:alerts.cancellation_failed' },
  },
  [ActionType.BeginAnew]: activation(
    'subscriptionPlans:alerts.activation_success',
    'subscriptionPlans:alerts.activation_failed',
    'subscriptionPlans:unable_to_bill_when_activate_message',
  ),
  [ActionType.Failed]: {
    done: 'subscriptionPlans:thank_you',
    412: { text: 'subscriptionPlans:payment_failed', asksForCard: true, keepsSheet: true },
    otherwise: { text: 'subscriptionPlans:payment_failed', keepsSheet: true },
  },
  [CALL_OFF]: {
    done: 'subscriptionPlans:alerts.cancellation_success',
    otherwise: { text: 'payment-transaction-sca:cancel-failed-message', isReasonTold: true },
  },
};

type Subscription = Situation['subscription'];

export function getConsequence(
  type: ActionType,
  failure: unknown,
  subscription: Subscription,
  canAuthenticate: boolean,
) {
  const answer = getResponseStatus(failure) ?? 0;
  const isAsked = answer === 428;
  // A card whose bank asks what nobody can put to the driver doesn't pay.
  const status = isAsked && !canAuthenticate ? 404 : answer;
  const isMeant =
    // Otherwise it's something else that wasn't found.
    (status !== 404 || Number(subscription?.fees.totalAmount.due) > 0) &&
    // The bank asks about what is due, and only post-paid plans leave something due.
    (!isAsked || subscription?.plan.type === SubscriptionTypeEnum.PostPaid);
  return (isMeant && answers[type][status]) || answers[type].otherwise;
}

/** What has become of a change that the backend has accepted. */
export function getOutcome(type: Change, subscription: Subscription) {
  const isPaid = subscription?.status !== Pending && !subscription?.hasFailedPayment;
  const isPayment = type !== ActionType.Cancel && type !== CALL_OFF;
  if (!subscription || !isPayment || isPaid) return 'done';
  const isFirstPayment = type !== ActionType.Failed;
  // Who pays again has answered his bank by then.
  if (isFirstPayment && requiresSCA(subscription.pendingTransaction)) return 'asked';
  if (requiresSCA(subscription.pendingTransaction) || isPaymentPending(subscription)) {
    return 'under way';
  }
  // After a payment the backend may count it as failed for a while.
  return isFirstPayment && subscription.hasFailedPayment ? 'failed' : 'done';
}

const { Active, Cancelled, Expired, Pending } = UserSubscriptionStatusEnum;

/**
 * What the driver can do about a plan as things stand, if anything. Its button shows as long as this holds, and
 * so does the question behind it: what was done on another phone isn't done again.
 */
export function getAction(planId: Identifier, subscription: UserSubscriptionSchema | null) {
  if (!subscription) return ActionType.Activate;
  if (!hasPlan(subscription, planId)) return ActionType.Switch;
  switch (subscription.status) {
    case Expired:
      return ActionType.Activate;
    case Cancelled:
      return ActionType.ReNew;
    case Active:
      if (subscription.hasFailedPayment) return undefined;
      // It can be cancelled long before it ends.
      return subscription.isCancelled ? ActionType.ReNew : ActionType.Cancel;
    default:
      return undefined;
  }
}

/** How the driver pays what could not be taken from him. */
export function getWayToPay(subscription: Subscription) {
  if (!subscription?.hasFailedPayment) return undefined;
  const isPrePaid = subscription.plan.type === SubscriptionTypeEnum.PrePaid;
  return isPrePaid && !isPaymentPending(subscription) ? ActionType.BeginAnew : ActionType.Failed;
}

/** With its price of today. The driver's own may be no longer on offer. */
export const findPlan = (wanted: Identifier, { subscription, plans }: Situation) =>
  plans?.find(({ id }) => isSameId(id, wanted)) ??
  (hasPlan(subscription, wanted) ? subscription!.plan : undefined);

/** Whether there is still a reason to ask. */
export function isStillAsked({ type, plan }: Question, situation: Situation) {
  const { subscription } = situation;
  if (type === ActionType.Failed) return !!subscription?.hasFailedPayment;
  if (type === ActionType.BeginAnew) return getWayToPay(subscription) === type;
  return (
    subscription !== undefined &&
    getAction(plan.id, subscription) === type &&
    !!findPlan(plan.id, situation)
  );
}
