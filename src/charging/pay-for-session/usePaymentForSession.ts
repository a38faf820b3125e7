import { isSameId } from '@/backend/isSameId';
import { useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useOwnPayment } from '@/payments/payment-choice/useOwnPayment';
import type { EVSESchema } from '@/platform/backend-client';

export type SessionPayment = ReturnType<typeof usePaymentForSession>;

/** What pays for a charge that is over: never the balance, which has had its turn. */
export function usePaymentForSession(evseOperatorId: EVSESchema['operatorId'] | undefined) {
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());
  return useOwnPayment({
    type: 'unpaid charge',
    isCrossOperator: !isSameId(profile?.operatorId, evseOperatorId),
  });
}
