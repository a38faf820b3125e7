import { useTranslation } from 'react-i18next';

import { whenKept } from '@/backend/reservation';
import { hasSessionEnded, type CarOnCable } from '@/backend/session';
import type { useReservation } from '@/charging/reservation/useReservation';
import { SessionAlert } from '@/charging/rules';
import type { SessionError } from '@/charging/session-control';
import {
  EVSEStatusEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
} from '@/platform/backend-client';

import type { Situation } from './situation';

interface StartAlertsProps {
  evse: EVSESchema;
  situation: Situation;
  /** Of the driver's charge, here or elsewhere. */
  status?: ChargingSessionSchema['status'];
  /** Why he can't charge, or why his start has failed. */
  error?: SessionError;
  /** Guests have none. */
  reservation?: ReturnType<typeof useReservation>;
  /** To this driver: nobody else is there, or it is kept for him. */
  isAvailable: boolean;
  /** A car of his is there, but its charge is over, or isn't the one on show. */
  ownCar?: CarOnCable;
}

/** What the driver should know about his charge, his reservation and the charge point. */
export const StartAlerts = ({
  evse,
  situation,
  status,
  error,
  reservation,
  isAvailable,
  ownCar,
}: StartAlertsProps) => {
  const { t } = useTranslation();
  const {
    activeReservation,
    isLoadingCreateReservation,
    reservationRestriction,
    hasReserveFailed,
  } = reservation ?? {};
  const { isTemporarilyUnavailable, isLongTermUnavailable } = evse;
  const canUnplug =
    !!ownCar && (hasSessionEnded(ownCar.status) || evse.status === EVSEStatusEnum.Finishing);
  const isWaitingForCar = situation === 'waiting for car';
  // Of a charge point that is out of use for a while only the backend's answer speaks.
  const isErrorNews = (isAvailable || isTemporarilyUnavailable) && !isWaitingForCar;
  // The charge point can be taken before the answer tells by whom.
  const isTakenByDriver = situation !== 'closed' || !!ownCar || !!isLoadingCreateReservation;
  return (
    <>
      {error && isErrorNews && <SessionAlert message={error.errorMessage} />}
      {!!reservationRestriction && <SessionAlert message={reservationRestriction} />}
      {hasReserveFailed && <SessionAlert message={t('reservation:failure')} />}
      {isWaitingForCar && <SessionAlert message={t('session:start.waiting-for-car-message')} />}
      {canUnplug && (
        <SessionAlert type="info" message={t('session:running.waiting-for-stop-message')} />
      )}
      {status === SessionStatusEnum.Expired && (
        <SessionAlert message={t('session:start.barrier.expiration-reason.no_ev_connected')} />
      )}
      {status === SessionStatusEnum.Failed && !canUnplug && (
        <SessionAlert type="danger" message={t('session:start.failed-message')} />
      )}
      <EvseAlerts
        evseStatus={evse.status}
        isEvseAvailable={isAvailable}
        isEvseOccupiedByCurrentUser={isTakenByDriver}
        isEvseReservedByCurrentUser={whenKept(evse, activeReservation) === 'now'}
        isEvseTemporarilyUnavailable={isTemporarilyUnavailable}
        isEvseLongTermUnavailable={isLongTermUnavailable}
      />
    </>
  );
};

const { Faulted, OutOfOrder, Unavailable } = EVSEStatusEnum;
/** Nobody charges there: who waits for him to leave would wait in vain. */
const OUT_OF_USE = new Set<unknown>([Faulted, OutOfOrder, Unavailable, null, undefined]);

interface EvseAlertsProps {
  evseStatus?: EVSESchema['status'];
  isEvseAvailable: boolean;
  isEvseOccupiedByCurrentUser: boolean;
  isEvseReservedByCurrentUser: boolean;
  isEvseTemporarilyUnavailable: boolean;
  isEvseLongTermUnavailable: boolean;
}

/** Says why nobody, or nobody else, can charge here now. */
export const EvseAlerts = ({
  evseStatus,
  isEvseAvailable,
  isEvseOccupiedByCurrentUser,
  isEvseReservedByCurrentUser,
  isEvseTemporarilyUnavailable,
  isEvseLongTermUnavailable,
}: EvseAlertsProps) => {
  const { t } = useTranslation();
  if (isEvseLongTermUnavailable) {
    return <SessionAlert message={t('session:start.no-network-message')} />;
  }
  const isForDriver =
    isEvseAvailable ||
    isEvseOccupiedByCurrentUser ||
    (isEvseReservedByCurrentUser && evseStatus !== OutOfOrder);
  if (isForDriver || isEvseTemporarilyUnavailable) return null;
  return OUT_OF_USE.has(evseStatus) ? (
    <SessionAlert message={t('session:start.out-of-order-message')} />
  ) : (
    <SessionAlert message={t('session:start.occupied-message')} />
  );
};
