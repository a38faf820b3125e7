import { useTranslation } from 'react-i18next';

import {
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { ActionType, type Question } from './subscriptionActions';
import { usePlanPrice } from './usePlanPrice';

/** Gives the words of a question: they name what the driver pays, and what he gives up. */
export function useQuestionTexts(subscription: UserSubscriptionSchema | null | undefined) {
  const { t } = useTranslation();
  const { formatDate } = useDateTimeFormat();
  const formatPrice = usePlanPrice(subscription?.plan);
  const { status, endDate, fees, plan: own } = subscription ?? {};
  const isPrePaid = own?.type === SubscriptionTypeEnum.PrePaid;
  const isPostPaid = own?.type === SubscriptionTypeEnum.PostPaid;

  function explainCancellation(subscriptionName: string) {
    const due = fees?.totalAmount.due;
    if (isPostPaid && due) {
      return t('subscriptionPlans:alerts.cancellation_post_paid', { dueAmount: formatPrice(due) });
    }
    const date = endDate ? formatDate(endDate) : '';
    return t('subscriptionPlans:alerts.cancellation', { subscriptionName, date });
  }

  function explainFailure() {
    if (isPrePaid) {
      return t('subscriptionPlans:payment_failed_messages.not_activated_or_reactivated');
    }
    return status === UserSubscriptionStatusEnum.Suspended
      ? t('subscriptionPlans:payment_failed_messages.suspended')
      : t('subscriptionPlans:payment_failed_messages.not_suspended');
  }

  return ({ type, plan: { name: subscriptionName } }: Question) => {
    switch (type) {
      case ActionType.Activate:
        return {
          title: t('subscriptionPlans:activate_subscription'),
          message: t('subscriptionPlans:alerts.activation', { subscriptionName }),
        };
      case ActionType.ReNew:
        return {
          title: t('subscriptionPlans:renew_subscription'),
          message: t('subscriptionPlans:alerts.renewal', { subscriptionName }),
        };
      case ActionType.Switch:
        return {
          title: t('subscriptionPlans:switch_plan'),
          message:
            isPostPaid && status === UserSubscriptionStatusEnum.Active
              ? t('subscriptionPlans:alerts.switching_post_paid')
              : t('subscriptionPlans:alerts.switching'),
        };
      case ActionType.Cancel:
        return {
          title: t('subscriptionPlans:cancel_subscription'),
          message: explainCancellation(subscriptionName),
        };
      case ActionType.Failed:
        return {
          title: `${t('subscriptionPlans:payment_failed')} :(`,
          message: explainFailure(),
        };
    }
  };
}
