import { createAction } from '@reduxjs/toolkit';

import type { ChosenMethod } from '@/core/navigation/AppScreenProps';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { Identifier } from '@/platform/backend-client';

/** A payment method or the prepaid balance. */
export interface PaymentChoice {
  paymentId?: ChosenMethod;
  isBalance?: boolean;
}

/** A payment that the driver's bank has to agree to. */
export interface BankPayment {
  transactionId: Identifier;
  /** What he has bought, if that is a package and was on this phone. */
  topUpId?: Identifier;
  /** A low balance buys it again once this one is paid. */
  isAutomatic?: boolean;
  /** What he hears of it in the end, in the words of the screen where he pays. */
  done: string;
  failed: string;
  /** The tags of what it changes. */
  changes: string[];
}

export interface PaymentAtBank extends BankPayment {
  /** In milliseconds. */
  since: number;
}

/** What his bank wants to know, as the screens show it that sell top-ups. */
export interface BankQuestion extends BankPayment {
  /** Otherwise the bank had decided before he was asked. */
  wasOpen: boolean;
  step: BankStep;
}

export type BankStep =
  /** He has been asked, or can't be led to his bank. */
  | 'asked'
  | 'failed'
  /** He is led to his bank, waits for its answer, or waits and wants to see something else. */
  | 'starting'
  | 'waiting'
  | 'hidden'
  /** He takes the question to another screen, or calls it off. */
  | 'moving'
  | 'called off';

interface PaymentsState {
  /** For the driver's next charge, and no longer. Any other choice belongs to its screen. */
  paymentSessionMethod: PaymentChoice;
  /** One at a time, whichever screen shows it. */
  bankQuestion: BankQuestion | null;
  /** Those for which he has gone to his bank. They survive the end of the app. */
  paymentsAtBank: PaymentAtBank[];
}

export const setPaymentSessionMethod = createAction<PaymentChoice>('setPaymentSessionMethod');
export const setBankQuestion = createAction<BankQuestion | null>('setBankQuestion');
export const setPaymentsAtBank = createAction<PaymentAtBank[]>('setPaymentsAtBank');

const readInitialState = (): PaymentsState => ({
  paymentSessionMethod: { isBalance: false },
  bankQuestion: null,
  paymentsAtBank: readPaymentsAtBank(),
});

function readPaymentsAtBank(): PaymentAtBank[] {
  const stored = Storage.getRecord<PaymentAtBank[]>(StorageKeyEnum.PAYMENTS_AT_BANK);
  return Array.isArray(stored) ? stored : [];
}

export const paymentsReducer = createFieldReducer(readInitialState, {
  paymentSessionMethod: setPaymentSessionMethod,
  bankQuestion: setBankQuestion,
  paymentsAtBank: setPaymentsAtBank,
});

export const selectPaymentSessionMethodUsed = (state: RootState) =>
  state.payment.paymentSessionMethod;
export const selectBankQuestion = (state: RootState) => state.payment.bankQuestion;
export const selectPaymentsAtBank = (state: RootState) => state.payment.paymentsAtBank;
