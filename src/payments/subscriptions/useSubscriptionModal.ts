import { DrawerActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { requiresSCA } from '@/backend/payments';
import {
  isBeingPaid,
  isPaymentPending,
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { SubscriptionTypeEnum } from '@/platform/backend-client';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import {
  ActionType,
  getWayToPay,
  isStillAsked,
  type Question,
  type Situation,
} from './subscriptionActions';
import { useQuestionReads } from './useQuestionReads';
import { useSubscriptionActions } from './useSubscriptionActions';
import { useQuestionPayment } from './useSubscriptionPayment';

/** What a screen of the subscription asks the driver in its sheet, and what follows. */
export function useSubscriptionModal() {
  const { dispatch } = useAppNavigation();
  const { navigateToMap } = useNavigate();
  const ifSignedIn = useIfSignedIn();
  const own = useGetSubscriptionSettingsQuery(undefined, {
    ...ifSignedIn,
    selectFromResult: onlyCurrentData,
  });
  const offered = useGetSubscriptionPlansQuery(undefined, {
    ...ifSignedIn,
    selectFromResult: onlyCurrentData,
  });
  const subscription = own.currentData;
  const situation: Situation = { subscription, plans: offered.currentData };

  const { question, subject, ask, close } = useQuestion(situation);
  const { present, lookAgain } = useQuestionReads(situation);
  const payment = useQuestionPayment(subject);
  const actions = useSubscriptionActions(subscription, lookAgain, payment);
  // Charges use the plan up, and what happened while the app was away wasn't heard.
  useReadOnFocus(() => ifSignedIn.skip || own.refetch());
  // Whoever comes back may have another card, and can try again.
  useScreenFocusEffect({ onBlur: actions.forgetRemark });

  const { plan, pendingTransaction } = subscription ?? {};
  const isPrePaid = plan?.type === SubscriptionTypeEnum.PrePaid;
  const isAboutFailure = question?.type === ActionType.Failed;
  const isUnderWay = isAboutFailure && isBeingPaid(subscription);

  /** Names the price of this moment, and goes by itself where there is nothing left to ask. */
  const askAnew = (next: Question) => {
    void own.refetch();
    void offered.refetch();
    ask(next);
  };

  const confirm = () => {
    if (isAboutFailure && !payment.paymentId) return payment.askForCard();
    if (isAboutFailure && getWayToPay(subscription) === ActionType.BeginAnew) {
      return askAnew({ type: ActionType.BeginAnew, plan: plan! });
    }
    // Who isn't served is back at what he hasn't paid, if there is something.
    return void actions.carryOut(question!, close, () => ask(undefined));
  };

  const leave = () => {
    if (!isAboutFailure) return ask(undefined);
    if (isUnderWay) return close();
    // Nobody leaves a payment that has failed unpaid by mistake.
    navigateToMap();
    dispatch(DrawerActions.openDrawer());
  };

  return {
    ask: askAnew,
    error: actions.remark,
    modal: question && {
      ...present(question),
      type: question.type,
      isUnderWay,
      // Elsewhere another card is the way out.
      isScaRequired: isAboutFailure && payment.canAuthenticate && requiresSCA(pendingTransaction),
      loading: actions.loading,
      loadingCancelSCA: actions.loadingCancelSCA,
      onConfirm: confirm,
      onChangePayment: payment.change,
      onClose: leave,
      onCancelPayment:
        isPrePaid && isPaymentPending(subscription)
          ? () => void actions.handleCancelSca(pendingTransaction!.id)
          : undefined,
    },
  };
}

/** What is wrong with the payment, as long as something is. */
const getFailure = (subscription: Situation['subscription']) => {
  const { hasFailedPayment, plan, status, pendingTransaction } = subscription ?? {};
  return hasFailedPayment ? [plan?.id, status, pendingTransaction?.status].join() : undefined;
};

/** A failed payment comes before all else, with each visit of the screen until it is paid. */
function useQuestion(situation: Situation) {
  const { getState } = useAppNavigation();
  const { key } = useRoute();
  const [asked, ask] = useState<Question>();
  const [settled, setSettled] = useState<string>();
  const [hasLeft, setHasLeft] = useState(false);
  const { isFocused } = useScreenFocusEffect({
    onFocus() {
      setSettled(undefined);
      setHasLeft(false);
    },
    onBlur() {
      const isCovered = getState().routes.at(-1)?.key !== key;
      // Who adds a card goes on where he was; who has left the section begins anew.
      if (isCovered) return;
      ask(undefined);
      setHasLeft(true);
    },
  });

  const { subscription } = situation;
  const failure = getFailure(subscription);
  const isUnpaid = !!failure && failure !== settled;
  const isSecond = asked?.type === ActionType.BeginAnew;
  // It mustn't come back later.
  if (asked && (isUnpaid !== isSecond || !isStillAsked(asked, situation))) ask(undefined);

  const subject = asked ?? (isUnpaid && !hasLeft ? subscription : undefined);

  return {
    /** The plan that a purchase is about: the same until it is paid, whatever is asked on the way. */
    subject: subject ? String(subject.plan.id) : undefined,
    question:
      asked ??
      (isUnpaid && isFocused ? { type: ActionType.Failed, plan: subscription!.plan } : undefined),
    ask,
    /** After a payment the backend may count it as failed for a while. */
    close: (told = subscription) => {
      ask(undefined);
      setSettled(getFailure(told));
    },
  };
}
