import { Failure } from '../world/Failure';
import { settingsOf } from '../world/settingsOf';
import type { Handlers } from './Handlers';

export const reservations: Handlers<'reservations'> = {
  getActiveReservation: ({ account: { reservation } }) => ({ reservation }),

  createReservation: ({ world, account, country }, { evseId }) => {
    const reservation = {
      id: world.clock.now().getTime(),
      evseId,
      evseIdentifier: evseId,
      status: 'active',
      reservedAt: world.clock.now().toISOString(),
      periodMinutes: settingsOf(world, country).global.features?.reservations?.reservationMinutes,
    };
    account.reservation = reservation;
    return { reservation };
  },

  deleteReservation: ({ account }, id) => {
    const { reservation } = account;
    if (!reservation || String(reservation.id) !== String(id)) {
      throw new Failure(404, { message: 'This reservation is over.' });
    }
    account.reservation = null;
    return { reservation: { ...reservation, status: 'canceled' } };
  },

  getReservationQueueByEvseId: () => ({ reservationsCount: 0, userReservationIndex: 0 }),
  getReservationRestriction: () => ({ restriction: '' }),
};
