import type { ReservationQueueInfoSchema } from '@/platform/backend-client';
import { translateKey } from '@/translations';

/** What a driver in the queue waits for. */
export function getActiveReservationDescription(
  queue: ReservationQueueInfoSchema | undefined,
  reservedFor: number,
) {
  const { reservationsCount, userReservationIndex } = queue ?? {};
  if (userReservationIndex === 0) {
    return translateKey('reservation:reserved-queue-info', { reservedFor });
  }
  const queueOrder = userReservationIndex ?? reservationsCount;
  return translateKey('reservation:reserved-queue-info-many', { queueOrder, reservedFor });
}

/** What a driver who reserves now would wait for. */
export const getStartReservationDescription = (
  queueOrder?: number | null,
  reservedFor?: number | null,
) =>
  queueOrder
    ? translateKey('reservation:queue-info-many', { queueOrder, reservedFor })
    : translateKey('reservation:queue-info-none', { reservedFor });
