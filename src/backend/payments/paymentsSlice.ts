import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { Identifier, RfidCardSchema } from '@/platform/backend-client';

/** A payment method or the prepaid balance. */
export interface PaymentChoice {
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
  /** For the next session. */
  paymentSessionMethod: PaymentChoice;
  /** For the card that is being set up or edited. */
  rfIdPaymentMethod: PaymentChoice;
  /** One at a time, whichever screen shows it. */
  bankQuestion: BankQuestion | null;
}

/** Which of the two choices a screen makes. */
export const PaymentStoreTypes = { SESSION: 'session', RFID: 'rfid' } as const;
export type PaymentStoreTypes = (typeof PaymentStoreTypes)[keyof typeof PaymentStoreTypes];

export const setPaymentSessionMethod = createAction<PaymentChoice>('setPaymentSessionMethod');
export const setRfIdPaymentMethod = createAction<PaymentChoice>('setRfIdPaymentMethod');
export const setBankQuestion = createAction<BankQuestion | null>('setBankQuestion');

const readInitialState = (): PaymentsState => ({
  paymentSessionMethod: { isBalance: false },
  rfIdPaymentMethod: {},
  bankQuestion: null,
});

export const paymentsReducer = createFieldReducer(readInitialState, {
  paymentSessionMethod: setPaymentSessionMethod,
  rfIdPaymentMethod: setRfIdPaymentMethod,
  bankQuestion: setBankQuestion,
});

export const selectPaymentSessionMethodUsed = (state: RootState) =>
  state.payment.paymentSessionMethod;
export const selectRfIdPaymentMethod = (state: RootState) => state.payment.rfIdPaymentMethod;
export const selectBankQuestion = (state: RootState) => state.payment.bankQuestion;
