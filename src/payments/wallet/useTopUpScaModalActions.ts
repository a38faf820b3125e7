import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { isSameId } from '@/backend/isSameId';
import {
  PaymentProcessorService,
  selectBankQuestion,
  selectPaymentsAtBank,
  setBankQuestion,
  stopWaitingForBank,
  waitForBank,
} from '@/backend/payments';
import {
  askBankQuestion,
  callOff,
  endBankPayment,
  isPaid,
  isPending,
  isSettled,
  leaveBankQuestion,
  readTransaction,
  takeStep,
  useGetTopUpScaTransactionQuery,
} from '@/backend/wallet';
import { isDeclined } from '@/core/api';
import { useOnReturn } from '@/core/app-state/useAppState';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { endWish, useWish } from '@/core/navigation/useWish';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import { getCurrency } from '@/shared/prices/useCurrency';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useDescribeTopUp } from './useDescribeTopUp';
import { useTellPayment } from './useTellPayment';

const POLLING_INTERVAL_MS = 2000;

/** Takes the driver through the question of his bank, also when he comes back to it or by a message. */
export function useTopUpScaModalActions(isBusy: boolean) {
  const dispatch = useAppDispatch();
  const { goBack, isFocused } = useAppNavigation();
  const isOnShow = useIsFocused();
  const { params } = useRoute<AppScreenProps<'TopUpBalance'>['route']>();
  const { showErrorToast } = useToast();
  const { currentPaymentProcessor, decision } = usePaymentMethods();
  const question = useAppSelector(selectBankQuestion);
  const atBank = useAppSelector(selectPaymentsAtBank);
  const findAtBank = (id?: Identifier) =>
    atBank.find(({ transactionId }) => isSameId(transactionId, id));
  const { data: currencies } = useGetCurrencyQuery();
  const describe = useDescribeTopUp();
  const tellPayment = useTellPayment();
  const { awaited, wishFor } = useWish<Identifier>();

  const step = question?.step;
  const isWaiting = step === 'waiting' || step === 'hidden';
  const {
    currentData: scaTransaction,
    error,
    refetch,
  } = useGetTopUpScaTransactionQuery(question?.transactionId ?? skipToken, {
    pollingInterval: isOnShow && isWaiting ? POLLING_INTERVAL_MS : 0,
  });
  // What else is read then keeps to itself that nobody knows the payment any more.
  useOnReturn(() => question && refetch());

  const end = useEffectEvent(() => {
    dispatch(setBankQuestion(null));
    if (!dispatch(endBankPayment(question!, scaTransaction))) return;
    // Who has watched sees his new balance. Who is at another top-up by then isn't taken away from that.
    if (isWaiting && isPaid(scaTransaction) && !isBusy) goBack();
    else tellPayment(question!, isPaid(scaTransaction));
  });
  const isOpen = isWaiting || ((step === 'asked' || step === 'failed') && question?.wasOpen);
  const isDecided = isOnShow && isOpen && (isSettled(scaTransaction) || isDeclined(error));
  useEffect(() => {
    if (isDecided) end();
  }, [isDecided]);

  const lookUp = useEffectEvent(() => {
    const named = params?.scaTransactionId;
    const own = atBank.findLast(({ topUpId }) => topUpId !== undefined);
    const id = named ?? own?.transactionId;
    if (id === undefined) return;
    void wishFor(id, async (signal) => {
      const look = (wanted: Identifier) => dispatch(readTransaction(wanted)).catch(() => undefined);
      const transaction = named === undefined ? undefined : await look(named);
      if (signal.aborted) return;
      if (transaction && isPending(transaction)) {
        const currency = getCurrency(transaction.currencyId, currencies);
        const payment = findAtBank(named) ?? {
          transactionId: named!,
          ...describe(transaction.totalAmount, currency),
        };
        await dispatch(askBankQuestion({ ...payment, wasOpen: true, step: 'asked' }, signal));
      } else if (own && !isSettled(await look(own.transactionId)) && !signal.aborted) {
        await dispatch(askBankQuestion({ ...own, wasOpen: true, step: 'waiting' }, signal));
      }
    });
  });
  useEffect(() => {
    if (isOnShow) lookUp();
  }, [isOnShow, params]);

  useFocusEffect(useCallback(() => () => void dispatch(leaveBankQuestion()), [dispatch]));

  const payNow = async () => {
    if (!question) return;
    const wasAtBank = !!findAtBank(question.transactionId);
    dispatch(takeStep(question, 'starting'));
    dispatch(waitForBank(question));
    try {
      const { scaMeta } = scaTransaction ?? {};
      if (!currentPaymentProcessor || !scaMeta) throw new Error('Nobody can ask for the proof');
      await PaymentProcessorService.completePayment(currentPaymentProcessor, scaMeta);
      dispatch(takeStep(question, 'waiting'));
    } catch {
      dispatch(takeStep(question, 'failed'));
      if (wasAtBank) return;
      dispatch(stopWaitingForBank(question));
      if (isFocused()) return;
      void dispatch(callOff(question));
      showErrorToast(question.failed);
    }
  };

  /** A look that is still on its way knows nothing of his press: it mustn't put the question again. */
  const answering = (act: () => unknown) => () => {
    endWish();
    void act();
  };

  return {
    isLookingUp: !question && awaited !== undefined,
    isModalVisible: !!question && step !== 'hidden',
    isWaitingForScaResult: isWaiting,
    step,
    decision,
    scaTransaction,
    handlePayNow: answering(payNow),
    handleCancel: answering(() => question && dispatch(callOff(question))),
    /** What he has gone to his bank for goes on. */
    handleClose: answering(() =>
      dispatch(isWaiting ? takeStep(question!, 'hidden') : leaveBankQuestion()),
    ),
  };
}
