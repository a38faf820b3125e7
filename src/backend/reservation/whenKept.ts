import {
  ReservationStatus,
  type EVSESchema,
  type ReservationSchema,
} from '@/platform/backend-client';

const { Active, Queued } = ReservationStatus;

/** Whether a charge point is kept for the driver: "now", or "later" while he still has to wait. */
export function whenKept(
  { id, reservationId }: Partial<Pick<EVSESchema, 'id' | 'reservationId'>>,
  reservation: Partial<ReservationSchema> = {},
) {
  const { evseId = id, status } = reservation;
  if (evseId !== id) return undefined;
  if (status === Queued) return 'later';
  // A charge point learns last of a reservation and of its end: what it says itself counts.
  if (reservation.id && reservation.id === reservationId) return 'now';
  return status === Active ? 'later' : undefined;
}
