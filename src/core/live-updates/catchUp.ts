import { fetchLocations, selectLocations, toIdsPayload } from '@/backend/map';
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
  if (ids.length) void dispatch(fetchLocations({ locations: toIdsPayload(ids) }));
}
