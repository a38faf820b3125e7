import { useInvoiceDetails } from '@/auth/invoice/useInvoiceDetails';
import { whenKept } from '@/backend/reservation';
import { findOwnCar } from '@/backend/session';
import { useReservation } from '@/charging/reservation/useReservation';
import { isEVSEAvailable, useTariffInfo, type ChargePayment } from '@/charging/rules';
import { isOccupiedByDriver } from '@/charging/rules/evseRules';
import { useChargingSession, useStartSessionErrors } from '@/charging/session-control';
import { decidedBy, type Read } from '@/core/api/decidedBy';
import { EVSEStatusEnum, PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';
import { useReadOnFocus } from '@/shared/screen-container/useReadOnFocus';

import { hasRemedy } from './RemedyButtons';
import { findSituation } from './situation';
import { useFollowSession } from './useFollowSession';
import { useOtherCharge } from './useOtherCharge';
import { useStartCheck } from './useStartCheck';
import { useStartReads } from './useStartReads';
import { useVisit } from './useVisit';

/** A request that decides something, but can't be read again. */
const UNANSWERED: Read<never> = { isError: false, isUninitialized: false, refetch: () => {} };

/** What the driver can do at this charge point now, and what there is to say about it. */
export function useStartSituation(evse: EVSESchema, payment: ChargePayment) {
  const reservation = useReservation();
  const session = useChargingSession(evse.id);
  const { activeSession, hasRunningSession, carsOnCable, startUnderWay } = session;
  const { priceType } = useTariffInfo(evse.tariffId);
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const reads = useStartReads(evse);

  const isFocused = useVisit(() => {
    if (session.startFailure) session.forgetStart();
    if (reservation.hasReserveFailed) reservation.resetReserveEvse();
  });
  useReadOnFocus(reservation.refetchRestriction);

  const ownCar = findOwnCar(evse, carsOnCable);
  const car = carsOnCable[evse.identifier];
  const isShownHere = isOccupiedByDriver(evse, activeSession);
  const isRunningHere = isShownHere && hasRunningSession;
  const other = useOtherCharge(car, activeSession.id, isFocused && startUnderWay !== 'here');
  useFollowSession({ car, isFocused, isRunningHere });

  const underWay = findSituation({
    // The charge point can tell of the end before the backend does.
    charging: isRunningHere || (other.isRunning && evse.status !== EVSEStatusEnum.Finishing),
    'waiting for car': isShownHere || other.isAwaited,
    starting: startUnderWay === 'here',
  });

  const { activeReservation, isLoadingCreateReservation } = reservation;
  const isHeldForHim = whenKept(evse, activeReservation) === 'now';
  const isAvailable = isEVSEAvailable(evse, isHeldForHim ? activeReservation?.id : undefined);
  // It may turn out to be held for him.
  const isTaken = !isAvailable && (!!activeReservation || !evse.reservationId);
  const check = useStartCheck({
    evseId: evse.id,
    paymentMethodId: payment.paymentId,
    isPaymentKnown: reads.payment.isReady,
    isAvailable,
    isFocused,
    isStarting: !!underWay,
    session,
  });
  const error = useStartSessionErrors(check.refusal ?? session.startFailure);

  const decision = decidedBy({
    reads: reads.start,
    check: check.isChecking ? UNANSWERED : undefined,
    // Where he can only queue, a charge elsewhere is in nobody's way.
    start: startUnderWay && !isTaken ? UNANSWERED : undefined,
  });
  const situation =
    underWay ??
    findSituation({
      'no invoice details': hasMissingInvoiceDetails,
      remedy: hasRemedy(error),
      closed: isTaken || priceType === PriceTypeEnum.ChargingNotAllowed || check.refusal,
      unread: decision.isError,
      reading: decision.isLoading,
      asking: isLoadingCreateReservation,
      'choice of payment': payment.isToBeChosen,
      'nothing pays': !payment.canPay,
    }) ??
    'ready';

  return {
    situation,
    isAvailable,
    error,
    reservation,
    ownCar: isShownHere ? undefined : ownCar,
    status: activeSession.status,
    start: session.start,
    decision,
  };
}
