import {
  profileAttributes,
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
} from '@/platform/backend-client';

const days = 'monday tuesday wednesday thursday friday saturday sunday';
const stopReasons = 'authorization_amount_reached balance_exceeded energy_exceeded time_limit';
const renewalCycles = ['annually', 'monthly'];

/**
 * The keys that code puts together, with all that can stand in the place of `*` (in code: `${…}`).
 * The check of the texts reads it.
 */
export const builtKeys: Record<string, readonly string[]> = {
  'location:working-hours.*': days.split(' '),
  'profile:label.*': profileAttributes,
  'session:summary.*': stopReasons.split(' '),
  'subscriptionPlans:allowance_text.*': Object.values(SubscriptionTypeEnum),
  'subscriptionPlans:renewal_*': renewalCycles,
  'subscriptionPlans:renewal_cycle_*': renewalCycles,
  'subscriptionPlans:statuses.*': Object.values(UserSubscriptionStatusEnum),
};
