import { afresh } from '@/core/api';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentTransactionStatusEnum,
  type Identifier,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import {
  isAtBank,
  settleBankPayment,
  stopWaitingForBank,
  waitForBank,
} from '../payments/paymentsAtBank';
import {
  selectBankQuestion,
  setBankQuestion,
  type BankPayment,
  type BankQuestion,
  type BankStep,
} from '../payments/paymentsSlice';
import { showAutoTopUp, TopUpEndpoints } from './TopUpEndpoints';

const { cancelScaTransaction, getTopUpScaTransaction } = TopUpEndpoints.endpoints;

export const isPending = (transaction?: Partial<PaymentTransactionSchema>) =>
  transaction?.status === PaymentTransactionStatusEnum.Pending;

export const isPaid = (transaction?: Partial<PaymentTransactionSchema>) =>
  transaction?.status === PaymentTransactionStatusEnum.Finalized;

/** A payment without a status may still wait: the next look tells. */
export const isSettled = (transaction?: Partial<PaymentTransactionSchema>) =>
  !!transaction?.status && !isPending(transaction);

/** The bank has decided, or nobody knows the payment any more. Tells which. */
export const endBankPayment =
  (payment: BankPayment, transaction?: Partial<PaymentTransactionSchema>) =>
  (dispatch: AppDispatch) => {
    if (!isSettled(transaction)) {
      dispatch(stopWaitingForBank(payment));
      return false;
    }
    dispatch(settleBankPayment(payment));
    const { topUpId, isAutomatic } = payment;
    if (topUpId && isAutomatic && isPaid(transaction)) dispatch(showAutoTopUp(topUpId));
    return true;
  };

export const readTransaction = (id: Identifier) => (dispatch: AppDispatch) =>
  dispatch(getTopUpScaTransaction.initiate(id, afresh)).unwrap();

export const selectTimeOfLook = (id: Identifier) => (state: RootState) =>
  getTopUpScaTransaction.select(id)(state).fulfilledTimeStamp;

const isAbout = (question: BankQuestion | null, id?: Identifier): question is BankQuestion =>
  !!question && isSameId(question.transactionId, id);

const RESTING = new Set<BankStep>(['moving', 'waiting', 'hidden']);

/** Puts it before the driver in the place of any other. Tells whether he is still there to answer. */
export const askBankQuestion =
  (asked: BankQuestion, signal: AbortSignal) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const open = selectBankQuestion(getState());
    if (isAbout(open, asked.transactionId)) {
      if (RESTING.has(open.step)) dispatch(takeStep(asked, asked.step));
      return true;
    }
    await dispatch(leaveBankQuestion());
    dispatch(setBankQuestion(asked));
    if (signal.aborted) await dispatch(leaveBankQuestion());
    return !signal.aborted;
  };

/** About a payment for which he has been at his bank. */
export const askAgain = (payment: BankPayment) => (dispatch: AppDispatch) => {
  // The bank may have decided meanwhile.
  void dispatch(readTransaction(payment.transactionId)).catch(() => undefined);
  const { signal } = new AbortController();
  return dispatch(askBankQuestion({ ...payment, wasOpen: true, step: 'asked' }, signal));
};

/** Unless another question has taken its place. */
export const takeStep =
  ({ transactionId }: BankPayment, step: BankStep) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const open = selectBankQuestion(getState());
    if (isAbout(open, transactionId)) dispatch(setBankQuestion({ ...open, step }));
  };

/** The driver turns away: what he hasn't gone to his bank for is called off. */
export const leaveBankQuestion = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const question = selectBankQuestion(getState());
  if (!question || question.step === 'moving' || question.step === 'called off') return;
  if (isAtBank(question.transactionId, getState())) dispatch(setBankQuestion(null));
  else await dispatch(callOff(question));
};

export const callOff =
  (payment: BankPayment) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { transactionId } = payment;
    if (isPending(getTopUpScaTransaction.select(transactionId)(getState()).data)) {
      dispatch(takeStep(payment, 'called off'));
      const { error } = await dispatch(cancelScaTransaction.initiate(transactionId));
      if (!error) dispatch(stopWaitingForBank(payment));
      // Maybe he has answered elsewhere, and hears how it went.
      else if (isSettled(await dispatch(readTransaction(transactionId)).catch(() => undefined))) {
        dispatch(waitForBank(payment));
      }
    }
    if (isAbout(selectBankQuestion(getState()), transactionId)) dispatch(setBankQuestion(null));
  };

/** A message opens the question: the screen that shows it now leaves it alone. */
export const moveBankQuestion =
  (transactionId?: Identifier) => (dispatch: AppDispatch, getState: () => RootState) => {
    const open = selectBankQuestion(getState());
    if (isAbout(open, transactionId) && open.step === 'asked') dispatch(takeStep(open, 'moving'));
  };
