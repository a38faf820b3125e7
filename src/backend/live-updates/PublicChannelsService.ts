import type { socket } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import type { EVSESchema, Identifier } from '@/platform/backend-client';

import { getEvseById } from '../map/getEvse';
import { fetchPinLocation } from '../map/mapActions';
import { selectLocations, setLocations } from '../map/mapSlice';
import { getLocationDetailsForPin } from '../map/pinRules';
import type { ChangesOf } from './ChangesOf';

type EvseChange = Pick<EVSESchema, 'isAvailable' | 'reservationId' | 'socPercent'>;

/** What the events about charge points change in the app. */
export const PublicChannelsService: ChangesOf<typeof socket.subscribeToChannel> = {
  listenToLocationChanged: ({ location_id }) => fetchPinLocation(location_id),

  listenToEVSEAvailable: ({ location_id, evse_id, reservation_id }) =>
    changeEvse(location_id, evse_id, { isAvailable: true, reservationId: reservation_id }),

  listenToEVSEUnavailable: ({ location_id, evse_id, reservation_id }) =>
    changeEvse(location_id, evse_id, { isAvailable: false, reservationId: reservation_id }),

  listenToEVSEChargingPercentageChanged: ({ location_id, evse_id, soc_percent }) =>
    changeEvse(location_id, evse_id, {
      isAvailable: false,
      reservationId: null,
      socPercent: soc_percent,
    }),
};

const lastChanges = new Map<Identifier, EvseChange>();

/** The last event has the last word: what is read meanwhile may be older, or not come at all. */
function changeEvse(locationId: Identifier, evseId: Identifier, change: EvseChange) {
  return async (dispatch: AppDispatch, getState: () => RootState) => {
    lastChanges.set(evseId, change);
    await dispatch(fetchPinLocation(locationId));
    const location = getLocationDetailsForPin(locationId, selectLocations(getState()));
    const evse = getEvseById(evseId, location?.zones);
    if (!location || !evse) return;

    // Without a new state of charge the old one is over.
    const changed = { ...evse, socPercent: undefined, ...lastChanges.get(evseId) };
    const zones = location.zones.map((zone) => ({
      ...zone,
      evses: zone.evses.map((candidate) => (candidate === evse ? changed : candidate)),
    }));
    dispatch(setLocations({ locations: { [locationId]: { ...location, zones } } }));
  };
}
