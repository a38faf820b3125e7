import { fetchLocations, selectLocations } from '@/backend/map';
import { ReservationApiTag } from '@/backend/reservation';

import { api } from '../api';
import { store } from '../store/store';

const { dispatch, getState } = store;

/**
 * Reads again what events may have changed while the connection was lost: a charger that has become
 * free is kept for who queues for it, but not for long.
 */
export function catchUp() {
  dispatch(api.util.invalidateTags([ReservationApiTag.ActiveReservation]));
  const ids = Object.keys(selectLocations(getState()) ?? {});
  if (!ids.length) return;
  const locations = Object.fromEntries(ids.map((id) => [id, ''] as const));
  void dispatch(fetchLocations({ locations }));
}
