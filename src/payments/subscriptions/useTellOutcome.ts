/*
 * Turns the result of a subscription change into toasts, a haptic and a lasting remark. A change
 * that got through goes to tellOutcome, which picks the message by the state of the subscription
 * it is told. One that failed goes to tellFailure, which speaks at once and then again when a
 * doubtful request turns out to have been accepted or not. Both draw on the texts in answers, and
 * the remark stays until forgetRemark clears it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { SubscriptionsEndpoints, waitForFee } from '@/backend/subscriptions';
import { isOutcomeUnknown, isSignedOutBy, onceKnown, readAnew } from '@/core/api';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastService';
import { haptics } from '@/platform/haptics';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import {
  ActionType,
  answers,
  getOutcome,
  type Change,
  type Consequence,
  type Situation,
} from './subscriptionActions';
import { usePlanPrice } from './usePlanPrice';

const { getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

type Subscription = Situation['subscription'];

/** Says how a change of the subscription went. */
export function useTellOutcome(subscription: Subscription) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  const formatPrice = usePlanPrice(subscription?.plan);
  const [remark, setRemark] = useState<string>();

  // Both texts are made ahead, because waitForFee takes them along and needs them when the fee is
  // decided.
  const wordsOf = (type: Change) => ({
    done: t(answers[type].done),
    failed: t('subscriptionPlans:payment_failed'),
  });

  // The subscription must be the one read after the change, as its state alone decides the case.
  // hasLeft says that no sheet will show the result, so 'asked' and 'failed' then need a toast of
  // their own.
  function tellOutcome(type: Change, told: Subscription, hasLeft: boolean) {
    const words = wordsOf(type);
    switch (getOutcome(type, told)) {
      case 'done':
        showSuccessToast(words.done);
        haptics.impact('heavy');
        break;
      case 'under way':
        showInfoToast(t('session:summary.pending-payment'));
        dispatch(waitForFee(told!.pendingTransaction!.id, words));
        break;
      // For who is still here the sheet about the payment comes up, and says it.
      case 'asked':
        if (hasLeft) showInfoToast(t('pay-for-session:sca-title'));
        break;
      case 'failed':
        // It was there before.
        if (hasLeft || type === ActionType.BeginAnew) showErrorToast(words.failed);
    }
  }

  // The remark is set before the check for a text, so a consequence can leave a remark without any
  // toast. A message that differs from our own words carries a reason from the failure, and stays
  // three times as long, like one marked isLong.
  function say(failure: unknown, { text, isLong, isReasonTold, ...more }: Consequence) {
    // Who was signed out is told that, and no more.
    if (isSignedOutBy(failure)) return;
    const formattedAmount = formatPrice(subscription?.fees.totalAmount.due);
    if (more.remark) setRemark(t(more.remark, { formattedAmount }));
    if (!text) return;
    const ownWords = t(text, { formattedAmount });
    const message = isReasonTold ? getFailureMessage(failure, ownWords)! : ownWords;
    const takesTime = isLong || message !== ownWords;
    showErrorToast(message, {
      visibilityTime: takesTime ? 3 * DEFAULT_TOAST_DURATION : undefined,
    });
  }

  return {
    wordsOf,
    tellOutcome,

    tellFailure(
      type: Change,
      failure: unknown,
      consequence: Consequence = answers[type].otherwise,
    ) {
      // A late refusal uses the usual consequence of the type, not the one passed in. A late
      // acceptance reads the settings again and is told as if the driver had left, since he may be
      // anywhere by then.
      void onceKnown(failure, (isFulfilled) => {
        if (!isFulfilled) return say(failure, answers[type].otherwise);
        const news = readAnew(getSubscriptionSettings, undefined, dispatch);
        // What was accepted counts, also where nobody can say more of it.
        void news.catch(() => undefined).then((told) => tellOutcome(type, told, true));
      });
      // While the outcome is unknown only the general text is shown: no remark and no reason, as
      // the change may still have worked.
      const inDoubt = { text: 'common:generic-error.message' };
      say(failure, isOutcomeUnknown(failure) ? inDoubt : consequence);
    },

    /** What the driver has to do before his plan can be cancelled. */
    remark,
    forgetRemark: () => setRemark(undefined),
  };
}
