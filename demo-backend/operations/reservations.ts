/*
 * Gives a driver at most one reservation of a charge point, or a place in its queue. A new one
 * passes the driver's restriction and checkEvse first, then ends the old one, then calls reserve.
 * The state is read from the account, and from queueOf for the queue.
 */
import { ReservationStatus } from '@/platform/backend-client';

import { Failure } from '../world/Failure';
import { findEvse, isFree } from '../world/evses';
import { endReservation, queueOf, reserve } from '../world/reservations';
import { settingsOf } from '../world/settingsOf';
import type { Caller, Handlers } from './Handlers';

/** Drivers may wait for these. */
const IN_USE = ['charging', 'reserved'];

/**
 * Which setting counts depends on the charge point: a free one needs isEnabled, one that is
 * charging or reserved needs isQueueEnabled. Without reservation settings both are undefined, so
 * the answer is 409.
 */
const checkEvse = ({ world, country }: Caller, evseId: string) => {
  const { evse } = findEvse(world, evseId);
  const { isEnabled, isQueueEnabled } =
    settingsOf(world, country).global.features?.reservations ?? {};
  const isOffered = isFree(evse) ? isEnabled : isQueueEnabled && IN_USE.includes(evse.status ?? '');
  if (!evse.canReserve || !isOffered) {
    throw new Failure(409, { message: 'This charge point can not be reserved now.' });
  }
};

export const reservations: Handlers<'reservations'> = {
  getActiveReservation: ({ account: { reservation } }) =>
    reservation?.status === ReservationStatus.Queued ? { queued: reservation } : { reservation },

  createReservation: (caller, { evseId }) => {
    const { world, account, accountKey, country } = caller;
    if (account.reservationRestriction) {
      throw new Failure(403, { message: account.reservationRestriction });
    }
    // Has to run before endReservation: a driver who is refused here keeps the reservation he has.
    checkEvse(caller, evseId);
    // The app has asked whether he gives up the one that he has.
    endReservation(caller, accountKey, ReservationStatus.Canceled);
    const { reservationMinutes } = settingsOf(world, country).global.features?.reservations ?? {};
    return { reservation: reserve(caller, accountKey, evseId, reservationMinutes ?? 15) };
  },

  deleteReservation: (caller, id) => {
    const { account, accountKey } = caller;
    // Ids are compared as text, so 7 and '7' match.
    if (!account.reservation || String(account.reservation.id) !== String(id)) {
      throw new Failure(404, { message: 'This reservation is over.' });
    }
    return { reservation: endReservation(caller, accountKey, ReservationStatus.Canceled)! };
  },

  getReservationQueueByEvseId: ({ world, accountKey }, evseId) => {
    const queue = queueOf(world, evseId);
    const place = queue.findIndex(({ account }) => account === accountKey);
    // Place 0 is the head of the queue and must stay 0; only the -1 of findIndex becomes null.
    return { reservationsCount: queue.length, userReservationIndex: place < 0 ? null : place };
  },

  getReservationRestriction: ({ account }) => ({
    restriction: account.reservationRestriction ?? '',
  }),
};
