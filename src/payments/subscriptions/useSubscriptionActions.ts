/*
 * Carries out what a sheet asks about and reports the result. carryOut prepares the payment and
 * checks the question again, sends one request, and lets getOutcome judge an acceptance and
 * getConsequence a refusal; from that follows whether the caller hears onDone, onRefused or
 * nothing. handleCancelSca is a separate path for a payment that is waiting for the driver's
 * answer.
 */
import {
  stopWaitingForFee,
  useActivateSubscriptionPlanMutation,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
  usePayForSubscriptionMutation,
} from '@/backend/subscriptions';
import { useWish } from '@/core/navigation/useWish';
import { useAppDispatch } from '@/core/store';
import { useToast } from '@/design_system/components';
import { SubscriptionTypeEnum, type Identifier } from '@/platform/backend-client';

import {
  ActionType,
  CALL_OFF,
  getConsequence,
  getOutcome,
  type Question,
  type Situation,
} from './subscriptionActions';
import type { useQuestionPayment } from './useSubscriptionPayment';
import { useTellOutcome } from './useTellOutcome';

type Subscription = Situation['subscription'];

/** Does what a sheet asks about, and says how it went. */
export function useSubscriptionActions(
  subscription: Subscription,
  lookAgain: (question: Question) => Promise<void>,
  { processorType, canAuthenticate, ...payment }: ReturnType<typeof useQuestionPayment>,
) {
  const dispatch = useAppDispatch();
  const { showSuccessToast } = useToast();
  const { awaited, wishFor } = useWish<ActionType>();
  const { remark, forgetRemark, wordsOf, tellOutcome, tellFailure } = useTellOutcome(subscription);
  const [activate, activation] = useActivateSubscriptionPlanMutation();
  const [pay, debt] = usePayForSubscriptionMutation();
  const [cancel, cancellation] = useCancelSubscriptionPlanMutation();
  const [cancelSCA, { isLoading: loadingCancelSCA }] = useCancelTransactionSCAMutation();

  // Activating, renewing, switching and beginning anew are all the same request with a plan id.
  // The assertion on paymentMethod holds because carryOut turns back earlier when a debt is to be
  // paid without one.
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
    onDone: (told: Subscription) => void,
    onRefused: () => void,
  ) {
    const { type } = question;
    forgetRemark();
    // An aborted signal doesn't hold back the request; it changes how the result is told and keeps
    // the card form from being asked for.
    await wishFor(type, async (signal) => {
      let paymentId: number | undefined;
      try {
        // Both run side by side, and if either fails nothing has been sent yet. lookAgain yields
        // no value and matters only by rejecting.
        [paymentId] = await Promise.all([
          type === ActionType.Cancel ? undefined : payment.findPaymentId(),
          lookAgain(question),
        ]);
      } catch (reason) {
        // For who is still here the sheet says why: by "Retry", by its new words, or by going.
        return signal.aborted && tellFailure(type, reason);
      }
      // Only paying a debt stops here. The other changes go out without a payment method, and a
      // 412 in reply leads to the same request for a card.
      if (type === ActionType.Failed && !paymentId) return signal.aborted || payment.askForCard();

      // The mutation resolves with either data or error instead of throwing, so a refusal is
      // handled below and not by a catch.
      const { data, error: failure } = await request(question, paymentId);
      if (!failure) {
        const { subscription: told, atBank } = data!;
        const outcome = getOutcome(type, told);
        const isTold = atBank !== undefined && dispatch(stopWaitingForFee(atBank));
        if (!isTold) tellOutcome(type, told, signal.aborted);
        // Accepted isn't always done: an activation that the bank has a question about comes out
        // as 'asked' and goes to onRefused, like one whose first payment failed.
        return outcome === 'done' || outcome === 'under way' ? onDone(told) : onRefused();
      }
      const consequence = getConsequence(type, failure, subscription, canAuthenticate);
      // The request for a card takes the place of words. If he has turned to something else, he is
      // told in words instead.
      if (consequence.asksForCard && !signal.aborted) payment.askForCard();
      else tellFailure(type, failure, consequence);
      if (!consequence.keepsSheet) onRefused();
    });
  }

  /** Calls off a payment that waits for the bank's question to be answered. */
  async function handleCancelSca(id: Identifier) {
    forgetRemark();
    const { error: failure } = await cancelSCA({ id });
    // The wait for the fee ends only after the backend has agreed; on a failure it is left as it
    // was.
    if (failure) return tellFailure(CALL_OFF, failure);
    dispatch(stopWaitingForFee(id));
    showSuccessToast(wordsOf(CALL_OFF).done);
  }

  // awaited covers the time before the request, when the payment method is sought and the question
  // checked and no mutation is running yet. Calling off has its own flag, so it doesn't count as
  // loading here.
  return {
    carryOut,
    handleCancelSca,
    loading:
      awaited !== undefined || activation.isLoading || debt.isLoading || cancellation.isLoading,
    loadingCancelSCA,
    remark,
    forgetRemark,
  };
}
