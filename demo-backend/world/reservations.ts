/*
 * Keeps one reservation per account, stored on the account itself, and sets the state of the EVSE
 * to match. A new reservation starts as queued and turns active at once if its EVSE is free.
 * Ending an active one frees the EVSE, which then goes to the next driver waiting. The queue is
 * not stored: it is worked out from the accounts' reservations whenever it is asked for. Time runs
 * out when endOldReservations is called, by the world's clock.
 */
import { ReservationStatus, type ReservationSchema } from '@/platform/backend-client';

import type { Demo } from '../server/Demo';
import type { World } from './createWorld';
import { changeEvse, findEvse, isFree } from './evses';
import { nextId } from './nextId';

const MINUTE_MS = 60_000;

/** Who waits for the EVSE, the next one first, each with the key of the account. */
export const queueOf = ({ data }: World, evseId: unknown) =>
  Object.entries(data.accounts)
    .flatMap(([account, { reservation }]) => (reservation ? [{ account, reservation }] : []))
    .filter(
      ({ reservation }) =>
        reservation.status === ReservationStatus.Queued && reservation.evseId === String(evseId),
    )
    .sort((one, other) => Number(one.reservation.id) - Number(other.reservation.id));

const tellChange = ({ live }: Demo, account: string, reservation: ReservationSchema) =>
  live.tellUser(account, 'listenToReservationChanged', { reservation });

/**
 * The period starts here and not with the booking, so time spent in the queue does not use it up.
 */
const hold = (demo: Demo, reservation: ReservationSchema) => {
  reservation.status = ReservationStatus.Active;
  reservation.reservedAt = demo.world.clock.now().toISOString();
  changeEvse(demo, reservation.evseId, { status: 'reserved', reservationId: reservation.id });
};

/** The next driver of the queue gets it. */
export const freeEvse = (demo: Demo, evseId: string) => {
  changeEvse(demo, evseId, {
    status: 'available',
    reservationId: null,
    startedAt: null,
    socPercent: null,
  });
  // Set free first, then held again: with someone waiting the EVSE goes straight on to reserved
  // with the new id.
  const [next] = queueOf(demo.world, evseId);
  if (!next) return;
  hold(demo, next.reservation);
  tellChange(demo, next.account, next.reservation);
};

/** Held at once, or queued behind whoever is there. */
export const reserve = (demo: Demo, account: string, evseId: string, periodMinutes: number) => {
  const { accounts } = demo.world.data;
  const { evse } = findEvse(demo.world, evseId);
  const reservation: ReservationSchema = {
    id: nextId(Object.values(accounts).map(({ reservation }) => reservation ?? {})),
    evseId: evse.id,
    evseIdentifier: evse.identifier,
    status: ReservationStatus.Queued,
    periodMinutes,
  };
  if (isFree(evse)) hold(demo, reservation);
  accounts[account]!.reservation = reservation;
  return reservation;
};

/** Gives the reservation that is over, if there was one. */
export const endReservation = (
  demo: Demo,
  accountKey: string,
  status: ReservationStatus,
): ReservationSchema | undefined => {
  const account = demo.world.data.accounts[accountKey]!;
  const { reservation } = account;
  if (!reservation) return undefined;
  account.reservation = null;
  if (reservation.status === ReservationStatus.Active) freeEvse(demo, reservation.evseId);
  return { ...reservation, status };
};

/**
 * Held at 12:00 for 15 minutes, it is over from 12:15 on, that moment included. Queued ones do not
 * run out. Without reservedAt the date is NaN and the comparison false.
 */
const isOver = ({ clock }: World, { status, reservedAt, periodMinutes }: ReservationSchema) =>
  status === ReservationStatus.Active &&
  Date.parse(reservedAt ?? '') + (periodMinutes ?? 0) * MINUTE_MS <= clock.now().getTime();

export const endOldReservations = (demo: Demo) => {
  for (const [account, { reservation }] of Object.entries(demo.world.data.accounts)) {
    if (!reservation || !isOver(demo.world, reservation)) continue;
    // This may hold the EVSE for the next driver within the same pass. His period begins now, so
    // he keeps it when the loop comes to his account.
    const ended = endReservation(demo, account, ReservationStatus.Expired)!;
    tellChange(demo, account, ended);
  }
};

/** The driver has come to the charger that is held for him. */
export const takeUpReservation = (demo: Demo, accountKey: string, evseId: string) => {
  const account = demo.world.data.accounts[accountKey]!;
  const { reservation } = account;
  if (reservation?.status !== ReservationStatus.Active || reservation.evseId !== evseId) return;
  // The EVSE is not freed as in endReservation: it would go to the next in the queue while this
  // driver stands before it.
  account.reservation = null;
  tellChange(demo, accountKey, { ...reservation, status: ReservationStatus.Done });
};
