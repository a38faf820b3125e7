/*
 * Finds what can pay for a finished charge, and what must be known before the driver may pay. The
 * choice is made twice, for an operator of cards only and for the driver's own, and the charge
 * point's operator picks between them.
 */
import { isSameId } from '@/backend/isSameId';
import { getEvseByIdentifier } from '@/backend/map';
import { useGetProfileQuery } from '@/backend/profile';
import type { useLocationDetails } from '@/charging/rules';
import { decidedBy } from '@/core/api/decidedBy';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useOwnPayment } from '@/payments/payment-choice/useOwnPayment';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import type { ChargingSessionSchema } from '@/platform/backend-client';

export type SessionPayment = ReturnType<typeof usePaymentForSession>;

/** What pays for a charge that is over: never the balance, which has had its turn. */
export function usePaymentForSession(
  session: ChargingSessionSchema | null | undefined,
  location: ReturnType<typeof useLocationDetails>,
) {
  const { locationDetails, isLocationUnknown } = location;
  const profile = useGetProfileQuery(undefined, useIfSignedIn());
  const evse = getEvseByIdentifier(session?.evseId, locationDetails?.zones);
  const isElsewhere = !isSameId(profile.currentData?.operatorId, evse?.operatorId);

  // Another operator takes cards only.
  const byCard = useOwnPayment({ type: 'unpaid charge', isCrossOperator: true });
  // Both choices are made on each render, as hooks can't depend on a condition, and so they can be
  // compared.
  const byAny = useOwnPayment({ type: 'unpaid charge', isCrossOperator: false });
  const isSame = byCard.payment.paymentId === byAny.payment.paymentId;
  // Gives the location the shape of a query for `decidedBy`. An unknown location is an answer too,
  // with or without an `evse`.
  const place = {
    currentData: locationDetails || isLocationUnknown ? { evse } : undefined,
    isError: location.hasLocationError,
    isUninitialized: false,
    refetch: location.fetchLocation,
  };
  const { decision: methods } = usePaymentMethods();
  // If both choices pay with method 7, the operator makes no difference and only the methods are
  // waited for. With 7 and 9, profile and place must be known as well.
  const decision = decidedBy({ methods, ...(isSame ? {} : { profile, place }) });
  return { ...(isElsewhere ? byCard : byAny), evse, place, decision };
}
