import type {
  Identifier,
  SubscriptionPlanSchema,
  UserSubscriptionSchema,
} from '@/platform/backend-client';

export const isSamePlan = (one?: Identifier, other?: Identifier) => String(one) === String(other);

/** The driver's own plan comes first, also when it is no longer on offer. */
export function orderSubscriptionPlans(
  plans: SubscriptionPlanSchema[] = [],
  own?: Pick<UserSubscriptionSchema, 'plan'> | null,
) {
  if (!own) return plans;
  const isOwn = ({ id }: SubscriptionPlanSchema) => isSamePlan(id, own.plan.id);
  return [plans.find(isOwn) ?? own.plan, ...plans.filter((plan) => !isOwn(plan))];
}
