/**
 * Holds the same test ID strings as the TestID constants within the two components; change both
 * together.
 */
export const AddPaymentMethodContainerTestID = {
  AddPaymentContainer: 'AddPaymentContainer',
  StripePaymentMethodID: 'StripePaymentMethodID',
  AlertError: 'AlertError',
} as const;

export const StripePaymentMethodTestID = {
  StripePaymentMethodComponent: 'StripePaymentMethodComponent',
  StripeCardField: 'StripeCardField',
  AddButton: 'AddButton',
} as const;
