import type { AppDispatch, RootState } from '@/core/store';
import type { EVSESchema, Identifier, LocationSchema } from '@/platform/backend-client';

import { getEvseById } from './getEvse';
import {
  outdateLocation,
  selectLocations,
  selectMisses,
  selectOutdatedLocations,
  selectPinIndexes,
  setLocations,
} from './mapSlice';
import { getLocationDetailsForPin, hasPinIndexExist } from './pinRules';

type EvseChange = Pick<EVSESchema, 'isAvailable' | 'reservationId' | 'socPercent'>;

/** In milliseconds. A large location is told of all the time, and each read brings the whole of it. */
const PAUSE = 4000;

interface News {
  /** By EVSE. What is read meanwhile may be older. */
  changes: Map<Identifier, EvseChange>;
  /** How often events had been missed by then: after another time they may be over. */
  misses: number;
  isUnread: boolean;
}
const news = new Map<string, News>();

/** Locations whose answers are on their way. */
export const asked = new Set<string>();

/** Pins that haven't been read since an event has told of their locations. */
export const changedPins = new Set<string>();

/** For an event about a location: whoever shows it reads it anew, with its pin. */
export const fetchPinLocation = (locationId: Identifier) =>
  hearOf(locationId, ({ changes }) => changes.clear());

/** For an event about an EVSE: shows it at once. The last event has the last word. */
export const changeEvse = (locationId: Identifier, evseId: Identifier, change: EvseChange) =>
  hearOf(locationId, ({ changes }, dispatch, getState) => {
    changes.set(evseId, change);
    const location = getLocationDetailsForPin(locationId, selectLocations(getState()));
    if (!location) return;
    const id = String(locationId);
    const locations = { [id]: layChangeOver(location, [evseId, change]) };
    // All else about it stays as old as it is.
    const isOld = selectOutdatedLocations(getState()).includes(id);
    dispatch(setLocations({ locations, asked: isOld ? [] : [id] }));
  });

type Hear = (told: News, dispatch: AppDispatch, getState: () => RootState) => void;

/** Most events are about locations that the app doesn't hold. */
const hearOf =
  (locationId: Identifier, hear: Hear) => (dispatch: AppDispatch, getState: () => RootState) => {
    const id = String(locationId);
    if (!selectLocations(getState())?.[id] && !asked.has(id)) return;
    if (hasPinIndexExist(id, selectPinIndexes(getState()))) changedPins.add(id);
    const earlier = news.get(id);
    const misses = selectMisses(getState());
    const changes = earlier?.misses === misses ? earlier.changes : new Map();
    const told = Object.assign(earlier ?? {}, { changes, misses, isUnread: true });
    hear(told, dispatch, getState);
    if (earlier) return;
    news.set(id, told);
    void haveRead(id, told, dispatch);
  };

async function haveRead(id: string, told: News, dispatch: AppDispatch) {
  while (told.isUnread) {
    const before = [...told.changes];
    // An answer that is on its way may be older than the event.
    const isBeingRead = asked.has(id);
    if (!isBeingRead) {
      told.isUnread = false;
      dispatch(outdateLocation(id));
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    if (isBeingRead) continue;
    // They have been read: the next answer knows better.
    for (const [evseId, change] of before) {
      if (told.changes.get(evseId) === change) told.changes.delete(evseId);
    }
  }
  news.delete(id);
}

/** What events have told of a location that has just been read. */
export function layNewsOver(location: LocationSchema, misses: number) {
  const told = news.get(String(location.id));
  return told?.misses === misses ? [...told.changes].reduce(layChangeOver, location) : location;
}

function layChangeOver(
  location: LocationSchema,
  [evseId, change]: [Identifier, EvseChange],
): LocationSchema {
  const evse = getEvseById(evseId, location.zones);
  if (!evse) return location;
  // Without a new state of charge the old one is over.
  const changed = { ...evse, socPercent: undefined, ...change };
  const zones = location.zones.map((zone) => ({
    ...zone,
    evses: zone.evses.map((candidate) => (candidate === evse ? changed : candidate)),
  }));
  return { ...location, zones };
}
