/*
 * Condenses a location into its pin on the map: the state of its charge points in numbers, and the
 * currents they offer.
 */
import type { EVSESchema, PinSchema } from '@/platform/backend-client';

import type { DemoLocation } from '../seeds/locations';
import { evsesOf, isFree } from '../world/evses';

/**
 * Holds null because a missing status is turned into null before the search.
 */
const OUT_OF_SERVICE = ['unavailable', 'faulted', 'out of order', null];

const isOutOfService = ({ status, ...evse }: EVSESchema) =>
  evse.isTemporarilyUnavailable ||
  evse.isLongTermUnavailable ||
  OUT_OF_SERVICE.includes(status ?? null);

/** 1 for AC, 2 for DC, their sum for both. */
const sumCurrents = (evses: EVSESchema[]) =>
  ['ac', 'dc'].reduce(
    (sum, type, index) =>
      evses.some(({ currentType }) => currentType === type) ? sum + index + 1 : sum,
    0,
  );

export const toPin = (location: DemoLocation): PinSchema => {
  const evses = evsesOf(location);
  const free = evses.filter(isFree).length;
  const outOfService = evses.filter(isOutOfService).length;
  // Of five charge points with two free and one out of service, `av` becomes '2,2,1'. The
  // location's own pin is spread last, so its fields win over the computed ones.
  return {
    id: location.id,
    geo: location.location,
    av: [free, evses.length - free - outOfService, outOfService].join(),
    currentTypes: sumCurrents(evses),
    ...location.pin,
  };
};
