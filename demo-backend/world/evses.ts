/*
 * Finds charge points by searching the zones of every location, and changes them in place. Changes
 * go through changeEvse, which keeps isAvailable in line with the status and sends one live event
 * to everybody.
 */
import type { EVSESchema } from '@/platform/backend-client';

import type { DemoLocation } from '../seeds/locations';
import type { LiveUpdates } from '../server/createLiveUpdates';
import { Failure } from './Failure';
import type { World } from './createWorld';

type Found = { location: DemoLocation; evse: EVSESchema };

export const evsesOf = ({ zones }: DemoLocation) => zones.flatMap(({ evses }) => evses);

export const isFree = (evse: EVSESchema) =>
  evse.isAvailable && !evse.isTemporarilyUnavailable && !evse.isLongTermUnavailable;

const findBy = (world: World, field: 'id' | 'identifier', value: unknown): Found | undefined => {
  for (const location of Object.values(world.data.locations)) {
    // The value is made a string first, so a number such as 7 finds the id '7'.
    const evse = evsesOf(location).find((candidate) => candidate[field] === String(value));
    if (evse) return { location, evse };
  }
  return undefined;
};

/** By its `id`: what drivers read on it is its `identifier`. */
export const findEvse = (world: World, id: unknown): Found => {
  const found = findBy(world, 'id', id);
  if (!found) throw new Failure(404, { message: 'There is no such charge point.' });
  return found;
};

export const findEvseByIdentifier = (world: World, identifier: unknown) =>
  findBy(world, 'identifier', identifier);

/** Changes an EVSE and tells everybody who has the map open. */
export const changeEvse = (
  { world, live }: { world: World; live: LiveUpdates },
  id: unknown,
  changes: Partial<EVSESchema>,
) => {
  const { location, evse } = findEvse(world, id);
  Object.assign(evse, changes);
  // Changes without a status leave the availability as it was.
  if (changes.status) evse.isAvailable = changes.status === 'available';

  const event = { location_id: location.id, evse_id: evse.id };
  // A percentage is announced alone: a status given in the same call is stored, but its
  // availability event isn't sent.
  if (changes.socPercent) {
    const soc_percent = Number(changes.socPercent);
    live.tellAll('listenToEVSEChargingPercentageChanged', { ...event, soc_percent });
    return;
  }
  // Goes by the stored availability, so a change of the reservation alone is announced as well.
  live.tellAll(evse.isAvailable ? 'listenToEVSEAvailable' : 'listenToEVSEUnavailable', {
    ...event,
    reservation_id: evse.reservationId,
  });
};
