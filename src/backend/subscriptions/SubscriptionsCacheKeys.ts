/** The screens that cancel a subscription share one state. */
export const SubscriptionsCacheKeys = {
  CancelSubscription: 'CancelSubscription',
  CancelScaTransaction: 'CancelScaTransaction',
} as const;
