import type { SubscriptionPlanSchema } from '@/platform/backend-client';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** Writes amounts in the plan's currency. */
export function usePlanPrice(plan: Pick<SubscriptionPlanSchema, 'currencyId'> | undefined) {
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const currency = useCurrency(plan?.currencyId);
  return (amount: number | null | undefined) => formatFieldPrice(amount, currency);
}
