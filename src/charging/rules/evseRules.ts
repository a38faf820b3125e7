import { whenKept } from '@/backend/reservation/whenKept';
import type { CarsOnCable } from '@/backend/session/charges';
import { hasSessionEnded } from '@/backend/session/sessionStatus';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
  type Identifier,
  type ReservationSchema,
} from '@/platform/backend-client';

/** Where the driver charges and what is kept for him. */
export interface DriverState {
  activeSession?: Partial<Pick<ChargingSessionSchema, 'evseId' | 'status'>> | null;
  hasRunningSession: boolean;
  carsOnCable?: CarsOnCable;
  activeReservation?: Partial<ReservationSchema>;
}

/** A session whose status the charger has lost track of may be over: it claims no charge point. */
export const isOwnSession = (
  { identifier }: Pick<EVSESchema, 'identifier'>,
  { activeSession, hasRunningSession }: DriverState,
) =>
  hasRunningSession &&
  activeSession?.evseId === identifier &&
  activeSession.status !== SessionStatusEnum.Unknown;

/** Also while he queues behind another's. */
export const isOwnReservation = (
  evse: Pick<EVSESchema, 'id' | 'reservationId'>,
  { activeReservation }: DriverState,
) => !!evse.reservationId && !!whenKept(evse, activeReservation);

type Availability = Pick<
  EVSESchema,
  'isAvailable' | 'isTemporarilyUnavailable' | 'isLongTermUnavailable' | 'reservationId'
>;

/** Whether the driver who holds this reservation, or none, may charge here now. */
export const isEVSEAvailable = (evse: Availability, reservationId?: Identifier) =>
  !isOutOfService(evse) && (evse.isAvailable || whenKept(evse, { id: reservationId }) === 'now');

export const isOutOfService = ({
  isTemporarilyUnavailable,
  isLongTermUnavailable,
}: Pick<Availability, 'isTemporarilyUnavailable' | 'isLongTermUnavailable'>) =>
  !!isTemporarilyUnavailable || !!isLongTermUnavailable;

/** Whether the driver's own charge keeps the charge point busy, also while it waits for his car. */
export const isOccupiedByDriver = (
  { identifier }: Pick<EVSESchema, 'identifier'>,
  session?: Partial<Pick<ChargingSessionSchema, 'evseId' | 'status'>>,
) =>
  session?.evseId === identifier &&
  session.status !== SessionStatusEnum.Unknown &&
  !hasSessionEnded(session.status);
