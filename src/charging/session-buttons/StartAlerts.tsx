import { useTranslation } from 'react-i18next';

import { whenKept } from '@/backend/reservation';
import { hasSessionEnded } from '@/backend/session';
import { SessionAlert } from '@/charging/rules';
import { EVSEStatusEnum, SessionStatusEnum, type EVSESchema } from '@/platform/backend-client';

import type { StartOptionsProps } from './StartOptions';

type StartAlertsProps = Pick<
  StartOptionsProps,
  'evse' | 'status' | 'error' | 'isAvailable' | 'isOccupied' | 'isStarting' | 'ownCar'
> & {
  /** Guests have none. */
  reservation?: StartOptionsProps['reservation'];
};

/** What the driver should know about his charge, his reservation and the charge point. */
export const StartAlerts = ({
  evse,
  status,
  error,
  reservation,
  isAvailable,
  isOccupied,
  isStarting,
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
  // Of a charge point that is out of use for a while only the backend's answer speaks.
  const isErrorNews = (isAvailable || isTemporarilyUnavailable) && !isOccupied;
  // The charge point can be taken before the answer tells by whom.
  const isTakenByDriver = isOccupied || isStarting || !!ownCar || !!isLoadingCreateReservation;
  return (
    <>
      {error && isErrorNews && <SessionAlert message={error.errorMessage} />}
      {!!reservationRestriction && <SessionAlert message={reservationRestriction} />}
      {hasReserveFailed && <SessionAlert message={t('reservation:failure')} />}
      {isOccupied && isStarting && (
        <SessionAlert message={t('session:start.waiting-for-car-message')} />
      )}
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
