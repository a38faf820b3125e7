import { subscriptionsReducer } from './subscriptionsSlice';

export const reducers = { subscriptions: subscriptionsReducer };
export { endpoints } from '@/core/api';

export { getRemainingAllowance } from './getRemainingAllowance';
export { SubscriptionsCacheKeys } from './SubscriptionsCacheKeys';
export * from './SubscriptionsEndpoints';
export {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from './subscriptionsSlice';
