/**
 * Test IDs shared by the parts of the payment methods screen; `as const` keeps each value's
 * literal type.
 */
export const PaymentMethodsContainerTestID = {
  NO_METHODS_ALERT: 'no-methods',
  METHODS_LIST: 'payment-methods-list',
  ADD_METHOD_BUTTON: 'add-method',
  DELETE_CONFIRMATION_MODAL: 'delete-confirmation',
  UPDATED_METHOD_TOAST: 'method-updated',
  DEFAULT_METHOD_SETTING_ERROR_TOAST: 'default-method-error',
} as const;
