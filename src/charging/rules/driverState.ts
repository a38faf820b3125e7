import { whenKept } from '@/backend/reservation/whenKept';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
  type ReservationSchema,
} from '@/platform/backend-client';

/** Where the driver charges and what is kept for him. */
export interface DriverState {
  activeSession?: Partial<Pick<ChargingSessionSchema, 'evseId' | 'status'>> | null;
  hasRunningSession: boolean;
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
