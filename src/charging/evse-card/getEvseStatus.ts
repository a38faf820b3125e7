import { findOwnCar } from '@/backend/session/charges';
import { hasSessionEnded } from '@/backend/session/sessionStatus';
import {
  isEVSEAvailable,
  isOutOfService,
  isOwnReservation,
  isOwnSession,
  type DriverState,
} from '@/charging/rules/evseRules';
import { EVSEStatusEnum, type EVSESchema } from '@/platform/backend-client';

export const EvseStatusStyles = {
  AVAILABLE: 'available',
  IN_USE: 'inUse',
  UNKNOWN: 'unknown',
} as const;
export type EvseStatusStyles = (typeof EvseStatusStyles)[keyof typeof EvseStatusStyles];

const { AVAILABLE, IN_USE, UNKNOWN } = EvseStatusStyles;

interface EvseStatus {
  /** The key of its text. */
  label: string;
  statusStyle: EvseStatusStyles;
}

const status = (label: string, statusStyle: EvseStatusStyles): EvseStatus => ({
  label,
  statusStyle,
});

const reserved = status('location:reserved-label', AVAILABLE);
const available = status('location:available-label', AVAILABLE);
const inUse = status('location:in-use-label', IN_USE);
const unavailable = status('location:unavailable-label', UNKNOWN);
const outOfOrder = status('location:out-of-order-label', UNKNOWN);

/** How the driver's own charge stands; everybody else's charger is simply occupied. */
const duringSession = {
  [EVSEStatusEnum.Preparing]: status('location:preparing-label', AVAILABLE),
  [EVSEStatusEnum.Charging]: status('location:charging-label', AVAILABLE),
  [EVSEStatusEnum.SuspendedEV]: status('location:suspended-ev-label', IN_USE),
  [EVSEStatusEnum.SuspendedEVSE]: status('location:suspended-evse-label', IN_USE),
  [EVSEStatusEnum.Finishing]: status('location:finishing-label', AVAILABLE),
};
const ownSession: Record<string, EvseStatus> = duringSession;

type Other = Exclude<EVSEStatusEnum, 'available' | keyof typeof duringSession>;
const others: Record<Other, EvseStatus> & Record<string, EvseStatus> = {
  [EVSEStatusEnum.Reserved]: inUse,
  [EVSEStatusEnum.Occupied]: inUse,
  [EVSEStatusEnum.Faulted]: unavailable,
  [EVSEStatusEnum.Unavailable]: unavailable,
  [EVSEStatusEnum.OutOfOrder]: outOfOrder,
};

/** What an EVSE's status means to this driver. */
export function getEvseStatus(evse: EVSESchema, driver: DriverState): EvseStatus {
  const code = evse.status ?? EVSEStatusEnum.OutOfOrder;
  const isReservable = code === EVSEStatusEnum.Available || code === EVSEStatusEnum.Reserved;
  if (isReservable && isOwnReservation(evse, driver)) return reserved;
  if (code === EVSEStatusEnum.Available) return getIdleStatus(evse, driver);
  if (ownSession[code]) {
    if (isOwnSession(evse, driver)) return ownSession[code];
    const car = findOwnCar(evse, driver.carsOnCable);
    return (
      (car && ownSession[hasSessionEnded(car.status) ? EVSEStatusEnum.Finishing : code]) ?? inUse
    );
  }
  return others[code] ?? status('location:unknown-label', UNKNOWN);
}

function getIdleStatus(evse: EVSESchema, { activeReservation }: DriverState) {
  if (isOutOfService(evse) || (!evse.isAvailable && !evse.reservationId)) return unavailable;
  return isEVSEAvailable(evse, activeReservation?.id) ? available : inUse;
}
