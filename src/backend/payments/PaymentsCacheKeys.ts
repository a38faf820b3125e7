/** The home drawer watches a deletion that the list of methods has begun. */
export const PaymentsCacheKeys = { DELETE_PAYMENT_METHOD: 'deletePaymentMethod' } as const;
