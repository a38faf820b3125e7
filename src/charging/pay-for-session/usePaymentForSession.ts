import { isSameId } from '@/backend/isSameId';
import { useGetProfileQuery } from '@/backend/profile';
import { useSessionPaymentMethod } from '@/payments/payment-choice/useSessionPaymentMethod';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';
import type { EVSESchema } from '@/platform/backend-client';

/** What pays for a charge that is over: never the balance, which has had its turn. */
export function usePaymentForSession(evseOperatorId: EVSESchema['operatorId'] | undefined) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());
  // A guest has no operator of his own.
  const isCrossOperator = !isSameId(profile?.operatorId, evseOperatorId);
  const { paymentId, paymentType, paymentMethodTitle } = useSessionPaymentMethod({
    skipBalance: true,
    // Nor can he change his default method: if it fails, only the one that he picks can pay.
    isCrossOperator: isCrossOperator && isAuthenticated,
  });
  return { paymentId, paymentType, paymentMethodTitle, isCrossOperator };
}
