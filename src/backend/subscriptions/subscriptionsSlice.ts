/*
 * Holds the payment method picked for a plan, which takes the place of the default one. Both cases
 * return a new object instead of editing the draft: a choice replaces the former one, and a reset
 * leaves no key, so the selector then gives undefined.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { ChosenMethod } from '@/core/navigation/AppScreenProps';
import type { RootState } from '@/core/store';

interface SubscriptionsState {
  /** Pays for a plan in the place of the default method. */
  paymentMethodId?: ChosenMethod;
}

export const setPaymentMethodIdForSubscription = createAction<ChosenMethod>(
  'setPaymentMethodIdForSubscription',
);
export const resetSelectedPaymentMethodIdForSubscription = createAction(
  'resetSelectedPaymentMethodIdForSubscription',
);

export const subscriptionsReducer = createReducer<SubscriptionsState>({}, (builder) =>
  builder
    .addCase(setPaymentMethodIdForSubscription, (_, { payload }) => ({ paymentMethodId: payload }))
    .addCase(resetSelectedPaymentMethodIdForSubscription, () => ({})),
);

export const selectPaymentMethodIdForSubscription = (state: RootState) =>
  state.subscriptions.paymentMethodId;
