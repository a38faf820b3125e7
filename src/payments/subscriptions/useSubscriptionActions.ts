import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import {
  stopWaitingForFee,
  SubscriptionsEndpoints,
  useActivateSubscriptionPlanMutation,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
  usePayForSubscriptionMutation,
  waitForFee,
} from '@/backend/subscriptions';
import { isOutcomeUnknown, isSignedOutBy, onceKnown, readAnew } from '@/core/api';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastService';
import { SubscriptionTypeEnum, type Identifier } from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import {
  ActionType,
  answers,
  getConsequence,
  getOutcome,
  isStillAsked,
  type Question,
  type Situation,
} from './subscriptionActions';
import { usePlanPrice } from './usePlanPrice';
import type { useQuestionTexts } from './useQuestionTexts';
import type { useQuestionPayment } from './useSubscriptionPayment';

const { getSubscriptionPlans, getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

/** Does what a sheet asks about, and says how it went. */
export function useSubscriptionActions(
  situation: Situation,
  describe: ReturnType<typeof useQuestionTexts>,
  { processorType, canAuthenticate, ...payment }: ReturnType<typeof useQuestionPayment>,
) {
  const { subscription } = situation;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { awaited, wishFor } = useWish<ActionType>();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  const formatPrice = usePlanPrice(subscription?.plan);
  const [activate, activation] = useActivateSubscriptionPlanMutation();
  const [pay, debt] = usePayForSubscriptionMutation();
  const [cancel, cancellation] = useCancelSubscriptionPlanMutation();
  const [cancelSCA, { isLoading: loadingCancelSCA }] = useCancelTransactionSCAMutation();
  const [error, setError] = useState<string>();

  /** Whether the sheet says what the press does now. Otherwise it shows the difference, and nothing is sent. */
  async function isStillMeant(question: Question) {
    const told = describe(question, situation);
    const [own, plans] = await Promise.all([
      readAnew(getSubscriptionSettings, undefined, dispatch),
      told.offer ? readAnew(getSubscriptionPlans, undefined, dispatch) : situation.plans,
    ]);
    const now = { subscription: own, plans };
    return (
      isStillAsked(question, now) &&
      JSON.stringify(describe(question, now)) === JSON.stringify(told)
    );
  }

  const wordsOf = (type: ActionType) => ({
    done: t(answers[type].done),
    failed: t('subscriptionPlans:payment_failed'),
  });

  function request({ type, plan }: Question, paymentMethod: number | undefined) {
    if (type === ActionType.Cancel) return cancel({ processorType });
    if (type === ActionType.Failed) {
      return pay({ paymentMethodId: paymentMethod!, processorType, words: wordsOf(type) });
    }
    // A pre-paid plan is accepted first; then its payment waits for the driver.
    const isPostPaid = subscription?.plan.type === SubscriptionTypeEnum.PostPaid;
    return activate({
      plan: plan.id,
      paymentMethod,
      processorType: isPostPaid ? processorType : undefined,
    });
  }

  /** A refusal after which the same sheet can be tried again isn't told to the caller. */
  async function carryOut(
    question: Question,
    onDone: (told: Situation['subscription']) => void,
    onRefused: () => void,
  ) {
    const { type } = question;
    setError(undefined);
    await wishFor(type, async (signal) => {
      let paymentId;
      try {
        const [isMeant, foundId] = await Promise.all([
          isStillMeant(question),
          type === ActionType.Cancel ? undefined : payment.findPaymentId(),
        ]);
        paymentId = foundId;
        if (!isMeant) {
          // On the screen the new price, or the plan itself, says why.
          if (signal.aborted) showErrorToast(t(answers[type].otherwise.text!));
          return;
        }
      } catch (silence) {
        return tellFailure(silence, answers[type].otherwise);
      }
      if (type === ActionType.Failed && !paymentId) return signal.aborted || payment.askForCard();
      const { data, error: failure } = await request(question, paymentId);
      if (!failure) {
        const { subscription: told, atBank } = data!;
        const outcome = getOutcome(type, told);
        const isTold = atBank !== undefined && dispatch(stopWaitingForFee(atBank));
        if (!isTold) tellOutcome(type, told, signal.aborted);
        return outcome === 'done' || outcome === 'under way' ? onDone(told) : onRefused();
      }
      void onceKnown(failure, (isFulfilled) => {
        if (!isFulfilled) return tellFailure(failure, answers[type].otherwise);
        const news = readAnew(getSubscriptionSettings, undefined, dispatch);
        news.then((told) => tellOutcome(type, told, true)).catch(() => {});
      });
      const consequence = getConsequence(type, failure, subscription, canAuthenticate);
      if (consequence.asksForCard && !signal.aborted) payment.askForCard();
      // The screen shows what has come of it as soon as somebody can tell.
      else if (isOutcomeUnknown(failure)) showErrorToast(t('common:generic-error.message'));
      else tellFailure(failure, consequence);
      if (!consequence.keepsSheet) onRefused();
    });
  }

  function tellOutcome(type: ActionType, told: Situation['subscription'], hasLeft: boolean) {
    switch (getOutcome(type, told)) {
      case 'done':
        showSuccessToast(t(answers[type].done));
        haptics.impact('heavy');
        break;
      case 'under way':
        showInfoToast(t('session:summary.pending-payment'));
        dispatch(waitForFee(told!.pendingTransaction!.id, wordsOf(type)));
        break;
      // For who is still here the sheet about the payment comes up, and says it.
      case 'asked':
        if (hasLeft) showInfoToast(t('pay-for-session:sca-title'));
        break;
      case 'failed':
        // It was there before.
        if (hasLeft || type === ActionType.BeginAnew) {
          showErrorToast(t('subscriptionPlans:payment_failed'));
        }
    }
  }

  function tellFailure(
    failure: unknown,
    { text, isLong, isReasonTold, remark }: ReturnType<typeof getConsequence>,
  ) {
    // Who was signed out is told that, and no more.
    if (isSignedOutBy(failure)) return;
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
    if (failure) {
      const ownWords = t('payment-transaction-sca:cancel-failed-message');
      return showErrorToast(getFailureMessage(failure, ownWords)!);
    }
    dispatch(stopWaitingForFee(id));
    showSuccessToast(t('subscriptionPlans:alerts.cancellation_success'));
  }

  return {
    carryOut,
    handleCancelSca,
    loading:
      awaited !== undefined || activation.isLoading || debt.isLoading || cancellation.isLoading,
    loadingCancelSCA,
    /** What the driver has to do before his plan can be cancelled. */
    error,
    forgetError: () => setError(undefined),
  };
}
