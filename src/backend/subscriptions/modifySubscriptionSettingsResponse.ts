import {
  UserSubscriptionStatusEnum,
  type SubscriptionSettingsSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { requiresSCA } from '../payments/paymentRules';

/** Whatever the backend says, a subscription waits while its payment waits for the user. */
export const modifySubscriptionSettingsResponse = ({
  userSubscription,
}: SubscriptionSettingsSchema): UserSubscriptionSchema =>
  requiresSCA(userSubscription.pendingTransaction)
    ? { ...userSubscription, status: UserSubscriptionStatusEnum.Pending }
    : userSubscription;
