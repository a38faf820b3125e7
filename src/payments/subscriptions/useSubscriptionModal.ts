import { DrawerActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { requiresSCA } from '@/backend/payments';
import { useGetSubscriptionSettingsQuery } from '@/backend/subscriptions';
import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { showAlert } from '@/platform/alert';
import {
  PaymentTransactionStatusEnum,
  SubscriptionTypeEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { ActionType, isFulfilled, type Question } from './subscriptionActions';
import { useQuestionTexts } from './useQuestionTexts';
import { useSubscriptionActions } from './useSubscriptionActions';
import { useSubscriptionPayment } from './useSubscriptionPayment';

type Subscription = UserSubscriptionSchema | null | undefined;

/** What a screen of the subscription asks the driver in its sheet, and what follows. */
export function useSubscriptionModal() {
  const { t } = useTranslation();
  const { dispatch, navigate } = useAppNavigation();
  const { navigateToMap } = useNavigate();
  const ifSignedIn = useIfSignedIn();
  const { currentData: subscription, refetch } = useGetSubscriptionSettingsQuery(undefined, {
    ...ifSignedIn,
    selectFromResult: onlyCurrentData,
  });
  const { question, ask, close } = useQuestion(subscription);
  const actions = useSubscriptionActions(subscription);
  const texts = useQuestionTexts(subscription);
  const { payingMethod, canAuthenticate } = useSubscriptionPayment();
  // Charges use the plan up, and what happened while the app was away wasn't heard.
  useReadOnFocus(() => ifSignedIn.skip || refetch());
  // Whoever comes back may have another card, and can try again.
  useScreenFocusEffect({ onBlur: actions.forgetError });

  const { plan, pendingTransaction } = subscription ?? {};
  const isPrePaid = plan?.type === SubscriptionTypeEnum.PrePaid;
  const isPending = pendingTransaction?.status === PaymentTransactionStatusEnum.Pending;
  const isAboutFailure = question?.type === ActionType.Failed;

  /** A pre-paid plan that nobody has paid for begins anew. */
  const activateAgain = () => {
    const again = { type: ActionType.Activate, plan: plan! };
    const { title, message } = texts(again);
    showAlert(title, message, [
      {
        text: t('subscriptionPlans:alerts.confirm'),
        // It stays the way to pay.
        onPress: () => void actions.carryOut(again, close, () => {}),
      },
      { text: t('subscriptionPlans:alerts.cancel'), style: 'cancel' },
    ]);
  };

  const pay = () => {
    if (!payingMethod) navigate(ScreenName.AddPaymentMethod);
    else if (isPrePaid && !isPending) activateAgain();
    else void actions.carryOut(question!, close);
  };

  const leaveSection = () => {
    navigateToMap();
    dispatch(DrawerActions.openDrawer());
  };

  return {
    ask,
    error: actions.error,
    modal: question && {
      ...texts(question),
      isAboutFailure,
      // Elsewhere another card is the way out.
      isScaRequired: isAboutFailure && canAuthenticate && requiresSCA(pendingTransaction),
      loading: actions.loading,
      loadingCancelSCA: actions.loadingCancelSCA,
      onConfirm: isAboutFailure ? pay : () => void actions.carryOut(question, close),
      // Nobody leaves a payment that has failed unpaid by mistake.
      onClose: isAboutFailure ? leaveSection : () => close(subscription),
      onCancelPayment:
        isPrePaid && isPending
          ? () => void actions.handleCancelSca(pendingTransaction.id)
          : undefined,
    },
  };
}

/** What is wrong with the payment, as long as something is. */
const getFailure = (subscription: Subscription) => {
  const { hasFailedPayment, plan, status, pendingTransaction } = subscription ?? {};
  return hasFailedPayment ? [plan?.id, status, pendingTransaction?.status].join() : undefined;
};

/** A failed payment comes before all else, with each visit of the screen until it is paid. */
function useQuestion(subscription: Subscription) {
  const { getState } = useAppNavigation();
  const { key } = useRoute();
  const [asked, ask] = useState<Question>();
  const [settled, setSettled] = useState<string>();
  const { isFocused } = useScreenFocusEffect({
    onFocus: () => setSettled(undefined),
    onBlur() {
      const isCovered = getState().routes.at(-1)?.key !== key;
      // Who adds a card goes on where he was; who has left the section begins anew.
      if (!isCovered) ask(undefined);
    },
  });

  const failure = getFailure(subscription);
  const isFailureOpen = isFocused && failure && failure !== settled;
  // It mustn't come back later.
  if (asked && (isFailureOpen || isFulfilled(asked, subscription))) ask(undefined);

  return {
    question: isFailureOpen ? { type: ActionType.Failed, plan: subscription!.plan } : asked,
    ask,
    /** After a payment the backend may count it as failed for a while. */
    close: (told: Subscription = subscription) => {
      ask(undefined);
      setSettled(getFailure(told));
    },
  };
}
