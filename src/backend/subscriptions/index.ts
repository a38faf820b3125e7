export * from './SubscriptionsEndpoints';
export {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from './subscriptionsSlice';
