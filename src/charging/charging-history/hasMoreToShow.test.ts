import type { SessionHistorySchema } from '@/platform/backend-client';

import { hasMoreToShow } from './hasMoreToShow';

const charge = (energy: number) => ({ session: { energy } }) as SessionHistorySchema;
const energy = { all_kwh: 62.54, personal_kwh: 12.34, public_kwh: 50.2 };
const home = { showHome: true, showPublic: false };
const none = { showHome: false, showPublic: false };

test.each([
  ['some are missing', [12_000], home, energy, true],
  ['all are there', [12_000, 338], home, energy, false],
  ['there are none', [], home, { ...energy, personal_kwh: 0 }, false],
  ['nobody has told yet', [], home, undefined, true],
  ['nothing is wanted', [], none, undefined, false],
])('where %s', (_, shown, filters, sums, expected) => {
  expect(hasMoreToShow(shown.map(charge), filters, sums)).toBe(expected);
});
