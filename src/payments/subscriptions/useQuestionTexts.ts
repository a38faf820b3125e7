/*
 * Writes the title and message for each type of question, with the offer and the amount owed where
 * they apply. The hook returns a function that takes the situation as an argument instead of
 * reading it itself, so a caller can describe one question under old and new data and compare the
 * two. Amounts and the offer are worked out first, and the switch then picks what belongs on the
 * sheet.
 */
import { useTranslation } from 'react-i18next';

import { isBeingPaid } from '@/backend/subscriptions';
import {
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import {
  ActionType,
  findPlan,
  getWayToPay,
  type Question,
  type Situation,
} from './subscriptionActions';
import { usePlanPrices, usePriceLine } from './usePlanPrice';

/**
 * Without an offer nothing is being sold, and useQuestionReads then neither waits for the plans
 * nor reads them again.
 */
interface QuestionTexts {
  title: string;
  message: string;
  /** What the driver gets, and for how much. */
  offer?: { name: string; price: string };
  /** What he owes, and pays with it. */
  amountDue?: string;
}

/** Gives the words of a question as things stand: they name what the driver pays, and what he gives up. */
export function useQuestionTexts() {
  const { t } = useTranslation();
  const { formatDate } = useDateTimeFormat();
  const formatPrice = usePlanPrices();
  const writePriceLine = usePriceLine();

  // A debt takes precedence: its text gets the amount only, and the name and end date are used
  // just when nothing is owed.
  function explainCancellation(subscriptionName: string, dueAmount?: string, endDate = '') {
    return dueAmount
      ? t('subscriptionPlans:alerts.cancellation_post_paid', { dueAmount })
      : t('subscriptionPlans:alerts.cancellation', { subscriptionName, date: endDate });
  }

  // The status matters for post-paid plans only.
  function explainFailure({ plan, status }: UserSubscriptionSchema) {
    if (plan.type === SubscriptionTypeEnum.PrePaid) {
      return t('subscriptionPlans:payment_failed_messages.not_activated_or_reactivated');
    }
    return status === UserSubscriptionStatusEnum.Suspended
      ? t('subscriptionPlans:payment_failed_messages.suspended')
      : t('subscriptionPlans:payment_failed_messages.not_suspended');
  }

  return ({ type, plan }: Question, { subscription, plans }: Situation): QuestionTexts => {
    const subscriptionName = plan.name;
    // The empty object stands in for null and undefined, so each field is simply undefined without
    // a subscription.
    const { status, endDate, fees, plan: own } = subscription ?? {};
    const isPostPaid = own?.type === SubscriptionTypeEnum.PostPaid;
    // Without fees this is NaN, which is not above 0, so it ends like a zero: no amount. With 12.5
    // the amount is written in the currency of his own plan, not of the plan asked about.
    const due = Number(fees?.totalAmount.due);
    const amountDue = due > 0 ? formatPrice(due, own) : undefined;
    // The fee of a pre-paid plan is asked for with the plan.
    const debt = isPostPaid ? amountDue : undefined;
    // Name and price of the offer come from the current plans, while the message keeps the name
    // that the question was asked with.
    const offered = findPlan(plan.id, { subscription, plans });
    const purchase = {
      offer: offered && { name: offered.name, price: writePriceLine(offered) },
      amountDue: debt,
    };

    // There is no default on purpose: under strict null checks a new action without a case fails
    // to compile, as the return type has no undefined.
    switch (type) {
      case ActionType.Activate:
      case ActionType.BeginAnew:
        return {
          title: t('subscriptionPlans:activate_subscription'),
          message: t('subscriptionPlans:alerts.activation', { subscriptionName }),
          ...purchase,
        };
      case ActionType.ReNew:
        return {
          title: t('subscriptionPlans:renew_subscription'),
          message: t('subscriptionPlans:alerts.renewal', { subscriptionName }),
          ...purchase,
        };
      // The message depends on the plan he leaves, not on the one he wants.
      case ActionType.Switch:
        return {
          title: t('subscriptionPlans:switch_plan'),
          message:
            isPostPaid && status === UserSubscriptionStatusEnum.Active
              ? t('subscriptionPlans:alerts.switching_post_paid')
              : t('subscriptionPlans:alerts.switching'),
          ...purchase,
        };
      // For a pre-paid plan debt is undefined even if something is due, so he gets the text with
      // the end date.
      case ActionType.Cancel:
        return {
          title: t('subscriptionPlans:cancel_subscription'),
          message: explainCancellation(subscriptionName, debt, endDate ? formatDate(endDate) : ''),
        };
      // While a payment is being made there is nothing to explain or pay. The amount is left out
      // where getWayToPay answers "begin anew", since this sheet isn't the way to pay then.
      case ActionType.Failed:
        return isBeingPaid(subscription)
          ? { title: subscriptionName, message: t('session:summary.pending-payment') }
          : {
              title: `${t('subscriptionPlans:payment_failed')} :(`,
              message: explainFailure(subscription!),
              amountDue: getWayToPay(subscription) === type ? amountDue : undefined,
            };
    }
  };
}
