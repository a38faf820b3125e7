import { afresh, api } from '@/core/api';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentTransactionStatusEnum,
  type Identifier,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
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

const isAbout = (question: BankQuestion | null, id?: Identifier): question is BankQuestion =>
  !!question && isSameId(question.transactionId, id);

/** Puts it before the driver in the place of any other. Tells whether he is still there to answer. */
export const askBankQuestion =
  (asked: Omit<BankQuestion, 'step'>, signal: AbortSignal) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const open = selectBankQuestion(getState());
    if (isAbout(open, asked.transactionId)) {
      if (open.step === 'moving') dispatch(setBankQuestion({ ...open, step: 'asked' }));
      return true;
    }
    await dispatch(leaveBankQuestion());
    dispatch(setBankQuestion({ ...asked, step: 'asked' }));
    if (signal.aborted) await dispatch(leaveBankQuestion());
    return !signal.aborted;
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
    const open = selectBankQuestion(getState());
    if (isAbout(open, transactionId) && open.step === 'asked') {
      dispatch(setBankQuestion({ ...open, step: 'moving' }));
    }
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
