export * from './SubscriptionsEndpoints';
export * from './subscriptionRules';
export {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from './subscriptionsSlice';
