import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { RfidCardSchema } from '@/platform/backend-client';

/** A payment method or the prepaid balance. */
export interface PaymentChoice {
  paymentId?: RfidCardSchema['payment_method'];
  isBalance?: boolean;
}

interface PaymentsState {
  /** For the next session. */
  paymentSessionMethod: PaymentChoice;
  /** For the card that is being set up or edited. */
  rfIdPaymentMethod: PaymentChoice;
}

/** Which of the two choices a screen makes. */
export const PaymentStoreTypes = { SESSION: 'session', RFID: 'rfid' } as const;
export type PaymentStoreTypes = (typeof PaymentStoreTypes)[keyof typeof PaymentStoreTypes];

export const setPaymentSessionMethod = createAction<PaymentChoice>('setPaymentSessionMethod');
export const setRfIdPaymentMethod = createAction<PaymentChoice>('setRfIdPaymentMethod');

const readInitialState = (): PaymentsState => ({
  paymentSessionMethod: { isBalance: false },
  rfIdPaymentMethod: {},
});

export const paymentsReducer = createFieldReducer(readInitialState, {
  paymentSessionMethod: setPaymentSessionMethod,
  rfIdPaymentMethod: setRfIdPaymentMethod,
});

export const selectPaymentSessionMethodUsed = (state: RootState) =>
  state.payment.paymentSessionMethod;
export const selectRfIdPaymentMethod = (state: RootState) => state.payment.rfIdPaymentMethod;
