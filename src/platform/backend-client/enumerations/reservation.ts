/*
 * Lists the reservation states; 'canceled' has one l here.
 */
import type { ValueOf } from './values';

export const ReservationStatus = {
  Queued: 'queued',
  Active: 'active',
  Expired: 'expired',
  Canceled: 'canceled',
  Done: 'done',
} as const;
export type ReservationStatus = ValueOf<typeof ReservationStatus>;
