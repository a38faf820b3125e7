import { whenKept } from '@/backend/reservation/whenKept';
import type { EVSESchema, Identifier } from '@/platform/backend-client';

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
