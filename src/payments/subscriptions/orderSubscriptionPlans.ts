import { hasPlan } from '@/backend/subscriptions';
import type { SubscriptionPlanSchema, UserSubscriptionSchema } from '@/platform/backend-client';

/** The driver's own plan comes first, also when it is no longer on offer. */
export function orderSubscriptionPlans(
  plans: SubscriptionPlanSchema[] = [],
  own: UserSubscriptionSchema | null | undefined,
) {
  if (!own) return plans;
  const offered = plans.find(({ id }) => hasPlan(own, id));
  return [offered ?? own.plan, ...plans.filter((plan) => plan !== offered)];
}
