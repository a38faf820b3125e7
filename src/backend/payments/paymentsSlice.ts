import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { Identifier, RfidCardSchema } from '@/platform/backend-client';

/** A payment method or the prepaid balance. */
export interface PaymentChoice {
  /** Of a payment method. What an RFID card says in its place names none. */
  paymentId?: RfidCardSchema['payment_method'];
  isBalance?: boolean;
}

/** What the driver's bank wants to know before a payment goes through. */
export interface BankQuestion {
  transactionId: Identifier;
  /** What he has bought, if that was on this phone. */
  topUpId?: Identifier;
  /** He has only been asked, has gone to his bank, takes it to another screen, or calls it off. */
  step: 'asked' | 'at the bank' | 'moving' | 'called off';
}

interface PaymentsState {
  /** For the driver's next charge, and no longer. Any other choice belongs to its screen. */
  paymentSessionMethod: PaymentChoice;
  /** One at a time, whichever screen shows it. */
  bankQuestion: BankQuestion | null;
}

export const setPaymentSessionMethod = createAction<PaymentChoice>('setPaymentSessionMethod');
export const setBankQuestion = createAction<BankQuestion | null>('setBankQuestion');

const readInitialState = (): PaymentsState => ({
  paymentSessionMethod: { isBalance: false },
  bankQuestion: null,
});

export const paymentsReducer = createFieldReducer(readInitialState, {
  paymentSessionMethod: setPaymentSessionMethod,
  bankQuestion: setBankQuestion,
});

export const selectPaymentSessionMethodUsed = (state: RootState) =>
  state.payment.paymentSessionMethod;
export const selectBankQuestion = (state: RootState) => state.payment.bankQuestion;
