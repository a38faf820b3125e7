import { afresh, api } from '@/core/api';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentTransactionStatusEnum,
  type Identifier,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import { selectBankQuestion, setBankQuestion, type BankQuestion } from '../payments/paymentsSlice';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import { TopUpApiTag, TopUpEndpoints } from './TopUpEndpoints';

const { cancelScaTransaction, getTopUpScaTransaction } = TopUpEndpoints.endpoints;

/** A payment without a status may still wait: the next look tells. */
export const isSettled = (transaction?: Partial<PaymentTransactionSchema>) =>
  !!transaction?.status && transaction.status !== PaymentTransactionStatusEnum.Pending;

export const readTransaction = (id: Identifier) => (dispatch: AppDispatch) =>
  dispatch(getTopUpScaTransaction.initiate(id, afresh)).unwrap();

/** Fails where the payment can't be read: nobody could tell how it went on. */
export const askBankQuestion =
  (question: Omit<BankQuestion, 'step'>) => async (dispatch: AppDispatch) => {
    await dispatch(readTransaction(question.transactionId));
    dispatch(setBankQuestion({ ...question, step: 'asked' }));
  };

/** The driver turns away. What is settled, at his bank or open on another screen isn't called off. */
export const leaveBankQuestion = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const question = selectBankQuestion(getState());
  if (question?.step !== 'asked') return;
  const { transactionId } = question;
  const { data } = getTopUpScaTransaction.select(transactionId)(getState());
  if (data?.status === PaymentTransactionStatusEnum.Pending) {
    dispatch(setBankQuestion({ ...question, step: 'called off' }));
    await dispatch(cancelScaTransaction.initiate(transactionId));
  }
  if (selectBankQuestion(getState())?.transactionId === transactionId) {
    dispatch(setBankQuestion(null));
  }
};

/** A message opens the question: the screen that shows it now leaves it alone. */
export const moveBankQuestion =
  (transactionId?: Identifier) => (dispatch: AppDispatch, getState: () => RootState) => {
    const question = selectBankQuestion(getState());
    if (question?.step !== 'asked' || question.transactionId !== transactionId) return;
    dispatch(setBankQuestion({ ...question, step: 'moving' }));
  };

/** The bank has decided: what the payment changes is read again. */
export const closeBankQuestion = () => (dispatch: AppDispatch) => {
  dispatch(setBankQuestion(null));
  dispatch(
    api.util.invalidateTags([
      ProfileApiTag.Profile,
      PaymentApiTag.GetBalanceHistory,
      TopUpApiTag.GetTopUpStatus,
    ]),
  );
};
