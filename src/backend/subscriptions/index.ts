export { getRemainingAllowance } from './getRemainingAllowance';
export { SubscriptionsCacheKeys } from './SubscriptionsCacheKeys';
export * from './SubscriptionsEndpoints';
export {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from './subscriptionsSlice';
