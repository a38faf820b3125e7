import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { requiresSCA } from '@/backend/payments';
import {
  resetSelectedPaymentMethodIdForSubscription,
  useActivateSubscriptionPlanMutation,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
  usePayForSubscriptionMutation,
} from '@/backend/subscriptions';
import { isOutcomeUnknown } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastService';
import {
  SubscriptionTypeEnum,
  type Identifier,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import { ActionType, answers, getConsequence, type Question } from './subscriptionActions';
import { usePlanPrice } from './usePlanPrice';
import { useSubscriptionPayment } from './useSubscriptionPayment';

type Subscription = UserSubscriptionSchema | null | undefined;

/** Does what a sheet asks about, and says how it went. */
export function useSubscriptionActions(subscription: Subscription) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { wishFor } = useWish();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  const formatPrice = usePlanPrice(subscription?.plan);
  const { payingMethod, processorType, canAuthenticate } = useSubscriptionPayment();
  const [activate, activation] = useActivateSubscriptionPlanMutation();
  const [pay, payment] = usePayForSubscriptionMutation();
  const [cancel, cancellation] = useCancelSubscriptionPlanMutation();
  const [cancelSCA, { isLoading: loadingCancelSCA }] = useCancelTransactionSCAMutation();
  const [error, setError] = useState<string>();

  function request({ type, plan }: Question) {
    if (type === ActionType.Cancel) return cancel({ processorType });
    if (type === ActionType.Failed) {
      return pay({ paymentMethodId: payingMethod!.id, processorType });
    }
    // A pre-paid plan is accepted first; then its payment waits for the driver.
    const isPostPaid = subscription?.plan.type === SubscriptionTypeEnum.PostPaid;
    return activate({
      plan: plan.id,
      paymentMethod: payingMethod?.id,
      processorType: isPostPaid ? processorType : undefined,
    });
  }

  /** A refusal after which the same sheet can be tried again isn't told to the caller. */
  async function carryOut(
    question: Question,
    onDone: (told?: Subscription) => void,
    onRefused: () => void = onDone,
  ) {
    const { type } = question;
    setError(undefined);
    await wishFor(type, async (signal) => {
      const { data, error: failure } = await request(question);
      if (!failure) {
        const { subscription: told } = data!;
        const isNew = type !== ActionType.Failed && type !== ActionType.Cancel;
        // The sheet about the failed payment takes over.
        if (isNew && told?.hasFailedPayment) return;
        tellSuccess(type, told);
        return onDone(told);
      }
      const consequence = getConsequence(type, failure, subscription, canAuthenticate);
      const canAddCard = consequence.opensCardDetails && !signal.aborted;
      if (canAddCard) navigate(ScreenName.AddPaymentMethod);
      // The screen shows what has come of it as soon as somebody can tell.
      else if (isOutcomeUnknown(failure)) showErrorToast(t('common:generic-error.message'));
      else tellFailure(failure, consequence);
      if (!consequence.keepsSheet) onRefused();
    });
  }

  function tellSuccess(type: ActionType, told: Subscription) {
    if (type === ActionType.Failed && requiresSCA(told?.pendingTransaction)) {
      return showInfoToast(t('session:summary.pending-payment'));
    }
    showSuccessToast(t(answers[type].done));
    haptics.impact('heavy');
    // The texts promise the default method for what comes later.
    dispatch(resetSelectedPaymentMethodIdForSubscription());
  }

  function tellFailure(
    failure: unknown,
    { text, isLong, isReasonTold, remark }: ReturnType<typeof getConsequence>,
  ) {
    const formattedAmount = formatPrice(subscription?.fees.totalAmount.due);
    if (remark) setError(t(remark, { formattedAmount }));
    if (!text) return;
    const ownWords = t(text, { formattedAmount });
    const message = isReasonTold ? getFailureMessage(failure, ownWords)! : ownWords;
    const takesTime = isLong || message !== ownWords;
    showErrorToast(message, {
      visibilityTime: takesTime ? 3 * DEFAULT_TOAST_DURATION : undefined,
    });
  }

  /** Calls off a payment that waits for the bank's question to be answered. */
  async function handleCancelSca(id: Identifier) {
    setError(undefined);
    const { error: failure } = await cancelSCA({ id });
    if (!failure) return showSuccessToast(t('subscriptionPlans:alerts.cancellation_success'));
    showErrorToast(getFailureMessage(failure, t('payment-transaction-sca:cancel-failed-message'))!);
  }

  return {
    carryOut,
    handleCancelSca,
    loading: activation.isLoading || payment.isLoading || cancellation.isLoading,
    loadingCancelSCA,
    /** What the driver has to do before his plan can be cancelled. */
    error,
    forgetError: () => setError(undefined),
  };
}
