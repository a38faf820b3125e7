import type { TopUpStatusResponseSchema } from '@/platform/backend-client';

/** Whether the balance has come down to where the automatic top-up buys. Without one nobody can tell. */
export function isTopUpDue(
  balance: { amount: number | string } | undefined,
  { autoTopUpThreshHold }: Partial<TopUpStatusResponseSchema> = {},
) {
  const threshold = Number(autoTopUpThreshHold);
  return !!threshold && !!balance && Number(balance.amount) <= threshold;
}
