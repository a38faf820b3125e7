import { isCancelled, isPlanActive } from '@/backend/subscriptions';
import { getResponseStatus } from '@/core/api';
import {
  SubscriptionTypeEnum,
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
} as const;
export type ActionType = (typeof ActionType)[keyof typeof ActionType];

/** What he is asked before it is done. */
export interface Question {
  type: ActionType;
  plan: Pick<SubscriptionPlanSchema, 'id' | 'name'>;
}

interface Consequence {
  /** Can name the amount due. */
  text?: string;
  /** Says what the driver has to do, which takes time to read. */
  isLong?: boolean;
  /** The backend's own words take its place. */
  isReasonTold?: boolean;
  /** Stays on the screen: the driver has to do something about it. */
  remark?: string;
  /** In the place of all words, unless the driver has turned to something else. */
  opensCardDetails?: boolean;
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
  412: { text: failed, opensCardDetails: true, keepsSheet: true },
  // The driver has told his bank, and has no plan yet.
  428: { text: 'subscriptionPlans:alerts.activation_failed', keepsSheet: true },
  otherwise: { text: failed, isReasonTold: true },
});

/** What each answer of the backend does to the sheet that has asked for it. */
export const answers: Record<ActionType, Answers> = {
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
  [ActionType.Failed]: {
    done: 'subscriptionPlans:thank_you',
    412: { text: 'subscriptionPlans:payment_failed', opensCardDetails: true, keepsSheet: true },
    otherwise: { text: 'subscriptionPlans:payment_failed', keepsSheet: true },
  },
};

type Subscription = UserSubscriptionSchema | null | undefined;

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

/** Whether nothing is left to ask: the driver has what he wanted, here or on another phone. */
export function isFulfilled({ type, plan }: Question, subscription: Subscription) {
  if (type === ActionType.Cancel) return isCancelled(subscription);
  if (type === ActionType.Failed) return !subscription?.hasFailedPayment;
  return isPlanActive(subscription, plan.id);
}
