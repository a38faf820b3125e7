import { getEvseById } from '@/backend/map/getEvse';
import { fetchPinLocation } from '@/backend/map/mapActions';
import { selectLocations, setLocations } from '@/backend/map/mapSlice';
import { getLocationDetailsForPin } from '@/backend/map/pinRules';
import type { EVSESchema, Identifier } from '@/platform/backend-client';

import type { socket } from '../backend-client';
import { store } from '../store/store';

type Channel = ReturnType<typeof socket.subscribeToChannel>;
type Handlers = { [Event in keyof Channel]: Parameters<Channel[Event]>[0] };
type EvseChange = Pick<EVSESchema, 'isAvailable' | 'reservationId' | 'socPercent'>;

const { dispatch, getState } = store;

/** What the events about charge points change in the app. */
export const PublicChannelsService: Handlers = {
  listenToLocationChanged({ location_id }) {
    void dispatch(fetchPinLocation(location_id));
  },

  listenToEVSEAvailable({ location_id, evse_id, reservation_id }) {
    void changeEvse(location_id, evse_id, { isAvailable: true, reservationId: reservation_id });
  },

  listenToEVSEUnavailable({ location_id, evse_id, reservation_id }) {
    void changeEvse(location_id, evse_id, { isAvailable: false, reservationId: reservation_id });
  },

  listenToEVSEChargingPercentageChanged({ location_id, evse_id, soc_percent }) {
    const change = { isAvailable: false, reservationId: null, socPercent: soc_percent };
    void changeEvse(location_id, evse_id, change);
  },
};

const lastChanges = new Map<string, EvseChange>();

/** The last event has the last word: what is read meanwhile may be older, or not come at all. */
async function changeEvse(locationId: Identifier, evseId: string, change: EvseChange) {
  lastChanges.set(evseId, change);
  await dispatch(fetchPinLocation(locationId));
  const location = getLocationDetailsForPin(locationId, selectLocations(getState()));
  const evse = getEvseById(evseId, location?.zones);
  if (!location || !evse) return;

  // Without a new state of charge the old one is over.
  const changed = { ...evse, socPercent: undefined, ...lastChanges.get(evseId) };
  const zones = location.zones.map((zone) => ({
    ...zone,
    evses: zone.evses?.map((candidate) => (candidate === evse ? changed : candidate)),
  }));
  dispatch(setLocations({ locations: { [locationId]: { ...location, zones } } }));
}
