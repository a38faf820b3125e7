/*
 * Looks up two charge points by id, by identifier and by any name, where the number on one is the
 * id of the other.
 */
import type { EvseIdentifier, EVSESchema } from '@/platform/backend-client';

import { getEvse, getEvseById, getEvseByIdentifier } from './getEvse';

const evse = (id: string, identifier: string, emi3Identifier?: string) =>
  ({ id, identifier, emi3Identifier }) as EVSESchema;

// The number on the first is the id of its neighbour.
const first = evse('31', '32', 'NL*DEM*E32');
const second = evse('32', 'Gate-B');
const zones = [
  { title: 'Closed', evses: [] },
  { title: '', evses: [first] },
  { title: '', evses: [second] },
];

// For '32' the id leads to the second and the identifier to the first. 'gate-b' has no exact
// match, so the comparison that ignores case finds it.
test.each([
  ['32', second, first],
  [32, second, first],
  ['31', first, first],
  ['gate-b', second, second],
  ['nl*dem*e32', first, first],
  ['33', undefined, undefined],
  ['', undefined, undefined],
  [undefined, undefined, undefined],
])('%s as an id and as an identifier', (reference, byId, byIdentifier) => {
  expect(getEvseById(reference, zones)).toBe(byId);
  expect(getEvseByIdentifier(reference as EvseIdentifier, zones)).toBe(byIdentifier);
  expect(getEvse(reference, zones)).toBe(byIdentifier);
});
