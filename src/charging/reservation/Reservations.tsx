/*
 * Shows one of two things for a charge point: a way to cancel, if the driver's active reservation
 * is kept here, or else a button to reserve it, if settings and charge point permit. The
 * reservation hook supplies the state and both actions, and the queue query supplies how many are
 * waiting. Both views share that queue, which is read again whenever a reservation here begins or
 * ends.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useGetReservationQueueByEvseIdQuery, whenKept } from '@/backend/reservation';
import { isEVSEAvailable, SessionAlert } from '@/charging/rules';
import { decidedBy, type Decision } from '@/core/api/decidedBy';
import { useSettings } from '@/core/settings/useSettings';
import { Alert, SpacingComponent } from '@/design_system/components';
import { EVSEStatusEnum, type EVSESchema } from '@/platform/backend-client';

import { CancelReservationButton } from './CancelReservationButton';
import { getActiveReservationDescription, getStartReservationDescription } from './descriptions';
import { ReservationButton } from './ReservationButton';
import { useReservation } from './useReservation';

interface ReservationsProps {
  evse: EVSESchema;
  isStartSessionButtonEnabled: boolean;
  /** "Retry" has taken its place. */
  isStartUnread: boolean;
  /** Whoever reserves binds himself to the same charge, at the same price. */
  startDecision: Decision<unknown>;
}

/**
 * The set takes unknown values so that a missing status can be looked up too; it then counts as
 * not busy.
 */
const BUSY = new Set<unknown>([EVSEStatusEnum.Charging, EVSEStatusEnum.Reserved]);

/** Lets the driver keep a charge point for himself, or give it up again. */
export const Reservations = ({
  evse,
  isStartSessionButtonEnabled,
  isStartUnread,
  startDecision,
}: ReservationsProps) => {
  const { t } = useTranslation();
  const { isEnabled, isQueueEnabled, reservationMinutes } =
    useSettings().features?.reservations ?? {};
  const reservation = useReservation();
  const { activeReservation, isReservationQueued, isLoadingCreateReservation } = reservation;
  // A reservation kept at another charge point does not count, so the button to reserve stays for
  // this one.
  const isReservedHere = reservation.hasActiveReservation && !!whenKept(evse, activeReservation);
  const queueRead = useGetReservationQueueByEvseIdQuery(evse.id);
  const { currentData: queue, refetch } = queueRead;
  // The driver's own reservation changes the queue, so the held count is out of date once this
  // flips. The void keeps the promise from being returned to React, which expects a cleanup
  // function or nothing.
  useEffect(() => void refetch(), [isReservedHere, refetch]);

  // While a reservation is being made the other view stays, even if it is already known to be kept
  // here, so the button can show its progress to the end.
  if (isReservedHere && !isLoadingCreateReservation) {
    return (
      <>
        <CancelReservationButton
          buttonText={
            isReservationQueued
              ? `${t('reservation:reservation-queue-message')}*`
              : reservation.holdText
          }
          loadingText={t('reservation:canceling')}
          isLoading={reservation.isLoadingReservationCanceling}
          onPress={() => void reservation.reservationCancel()}
        />
        {reservation.hasCancelReservationFailed && (
          <SessionAlert message={t('reservation:cancel-failure')} />
        )}
        {isReservationQueued && !!activeReservation?.periodMinutes && queue && (
          <Alert title={getActiveReservationDescription(queue, activeReservation.periodMinutes)} />
        )}
      </>
    );
  }

  // Stays below the hooks, whose order must not change between renders.
  if (!evse.canReserve || !isEnabled || isStartUnread) return null;
  // That a charge point has become free is told before its new status.
  const isBusy = BUSY.has(evse.status) && !isEVSEAvailable(evse, activeReservation?.id);
  // A point that is charging has a queue to join if the setting is on. Once it counts as available
  // for this driver, the queue no longer applies, even if its status still says charging.
  const doesQueueApply = !!isQueueEnabled && isBusy;
  // There are two ways to an enabled button. On a busy point with a queue, neither the restriction
  // nor the start button matters. Otherwise there must be no restriction and the start button must
  // be enabled, so a free point that cannot be started cannot be reserved either.
  const isReserveEnabled =
    (!isReservedHere && doesQueueApply) ||
    (!reservation.reservationRestriction && isStartSessionButtonEnabled);
  // The queue takes part in the decision just where the driver would join it; for a free point its
  // read is left out.
  return (
    <>
      <ReservationButton
        decision={decidedBy({
          start: startDecision,
          reservation: reservation.decision,
          // How long he waits for it.
          queue: doesQueueApply ? queueRead : undefined,
        })}
        isLoading={isLoadingCreateReservation}
        disabled={!isReserveEnabled}
        reservationMinutes={reservationMinutes}
        onPress={() => reservation.reserveEvse(evse.id)}
      />
      <SpacingComponent />
      {doesQueueApply && !!reservationMinutes && queue && reservation.decision.isReady && (
        <Alert
          title={getStartReservationDescription(queue.reservationsCount, reservationMinutes)}
        />
      )}
    </>
  );
};
