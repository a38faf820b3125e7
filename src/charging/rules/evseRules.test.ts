import type { EvseIdentifier } from '@/platform/backend-client';

import { isOccupiedByDriver } from './evseRules';

test.each([
  ['5001', 'starting', true],
  ['5001', 'waiting_for_start', true],
  ['5001', 'active', true],
  // The charger has lost track of it.
  ['5001', 'unknown', false],
  // What is over hides no reason of the next refusal.
  ['5001', 'finished', false],
  ['5001', 'failed', false],
  ['5001', 'expired', false],
  ['5002', 'active', false],
  [undefined, undefined, false],
])('a session at %s that is %s: occupied is %s', (code, status, isOccupied) => {
  const evseId = code as EvseIdentifier;
  const session = evseId && status ? { evseId, status } : undefined;
  const identifier = '5001' as EvseIdentifier;
  expect(isOccupiedByDriver({ identifier }, session)).toBe(isOccupied);
});
