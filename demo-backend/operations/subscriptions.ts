import type { Handlers } from './Handlers';

export const subscriptions: Handlers<'subscriptions'> = {
  getSettingSubscriptions: () => [],
  getCanUseChargingAllowanceByEvseId: () => ({ can_use: false }),
  getSubscriptionPlans: () => [],
  getSubscriptionSessionHistory: () => [],
  getSubscriptionBillingHistory: () => ({ data: [], lastPage: 1 }),
  createSubscriptionActivate: () => undefined,
  createSubscriptionPay: () => ({}),
  updateSubscriptionCancel: () => undefined,
};
