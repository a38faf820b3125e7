import { isNews } from './sessionNews';

test.each([
  ['starting', 'active', true],
  ['active', 'starting', false],
  ['active', 'finished', true],
  ['finished', 'active', false],
  ['finished', 'finished', true],
  // A charger can take back that it stops.
  ['stopping', 'active', true],
  ['unknown', 'active', true],
])('%s, then %s of the same charge: shown is %s', (shown, told, expected) => {
  expect(isNews({ id: '7', status: told }, { id: 7, status: shown }, 'other')).toBe(expected);
});

test.each([
  ['an earlier charge', 6, 'finished', 'active', false],
  ['an earlier charge', 6, 'active', 'finished', false],
  ['the next charge', 8, 'starting', 'active', true],
  ['the next charge', 8, 'failed', 'finished', true],
  ["somebody else's card", 8, 'finished', 'active', false],
])('%s (%i) that is %s, after one that is %s: shown is %s', (_, id, told, shown, expected) => {
  expect(isNews({ id, status: told }, { id: 7, status: shown }, 'other')).toBe(expected);
});

test('which charge is the active one, its read knows best', () => {
  const shown = { id: 7, status: 'active' };
  expect(isNews({ id: 6, status: 'active' }, shown, 'read')).toBe(true);
  expect(isNews(null, shown, 'read')).toBe(true);
  expect(isNews({ id: 7, status: 'active' }, { id: 7, status: 'finished' }, 'read')).toBe(false);
});
