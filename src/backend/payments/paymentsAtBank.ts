import { api } from '@/core/api';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { AppDispatch, RootState } from '@/core/store';

import { isSameId } from '../isSameId';
import {
  selectPaymentsAtBank,
  setPaymentsAtBank,
  type BankPayment,
  type PaymentAtBank,
} from './paymentsSlice';

/**
 * The driver has gone to his bank. Wherever he is when it has decided, also after the next start of the app,
 * he is told once, and what the payment changes is read again:
 *
 *     dispatch(waitForBank({ transactionId, done: t('…'), failed: t('…'), changes: [tags] }));
 */
export const waitForBank =
  ({ transactionId, topUpId, isAutomatic, done, failed, changes }: BankPayment) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const topUp = { topUpId, isAutomatic };
    const payment = { transactionId, ...topUp, done, failed, changes, since: Date.now() };
    keep([...without(transactionId, getState()), payment], dispatch);
  };

/** Whether he has been there about it, and hasn't heard yet how it went. */
export const isAtBank = (id: BankPayment['transactionId'], state: RootState) =>
  selectPaymentsAtBank(state).some(({ transactionId }) => isSameId(transactionId, id));

/** Nobody asks it any more. */
export const stopWaitingForBank =
  ({ transactionId }: Pick<BankPayment, 'transactionId'>) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    keep(without(transactionId, getState()), dispatch);

/** The bank has decided. */
export const settleBankPayment = (payment: BankPayment) => (dispatch: AppDispatch) => {
  dispatch(stopWaitingForBank(payment));
  dispatch(api.util.invalidateTags(payment.changes));
};

const without = (id: BankPayment['transactionId'], state: RootState) =>
  selectPaymentsAtBank(state).filter(({ transactionId }) => !isSameId(transactionId, id));

function keep(payments: PaymentAtBank[], dispatch: AppDispatch) {
  Storage.set(StorageKeyEnum.PAYMENTS_AT_BANK, payments);
  dispatch(setPaymentsAtBank(payments));
}
