import type { Coded, EvseIdentifier, Identifier, ValueOf } from './common';

export const ReservationStatus = {
  Queued: 'queued',
  Active: 'active',
  Expired: 'expired',
  Canceled: 'canceled',
  Done: 'done',
} as const;
export type ReservationStatus = ValueOf<typeof ReservationStatus>;

export type ReservationSchema = {
  id: Identifier;
  /** The `id` of the EVSE. */
  evseId: string;
  evseIdentifier: EvseIdentifier;
  status: Coded<ReservationStatus>;
  /** Not set while the reservation is queued. */
  reservedAt?: string | null;
  periodMinutes?: number | null;
};

export type ActiveReservationResultSchema = {
  reservation?: ReservationSchema | null;
  /** Its fields are laid over those of `reservation`. */
  queued?: Partial<ReservationSchema> | null;
};

export type CreateReservationResultSchema = { reservation: ReservationSchema };

export type ReservationQueueInfoSchema = {
  reservationsCount: number;
  /** Counted from 0. */
  userReservationIndex?: number | null;
};

/** Why the user may not reserve, in words for the user. Empty when nothing forbids it. */
export type ReservationRestrictionSchema = { restriction?: string | null };
