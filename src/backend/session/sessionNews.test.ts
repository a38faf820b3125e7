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
  expect(isNews({ id: '7', status: told }, { id: 7, status: shown }, 'answer')).toBe(expected);
});

test.each([
  ['an earlier charge', 6, 'finished', 'active', false],
  ['an earlier charge', 6, 'finished', 'finished', false],
  ['the next charge', 8, 'failed', 'finished', true],
  ['the next charge', 8, 'starting', 'finished', true],
  ["another car's charge", 6, 'active', 'active', false],
  ["another car's charge", 8, 'active', 'active', false],
  ["another car's charge", 8, 'finished', 'active', false],
  ["another car's charge", 6, 'active', 'finished', true],
  ["another car's charge", 6, 'active', 'waiting_for_lock', true],
  ["another car's charge", 8, 'waiting_for_lock', 'waiting_for_lock', false],
])('%s (%i) that is %s, after one that is %s: shown is %s', (_, id, told, shown, expected) => {
  expect(isNews({ id, status: told }, { id: 7, status: shown }, 'event')).toBe(expected);
});

test.each([
  ['answer', 'starting', 'active', false],
  // He has driven on, and nobody has heard of the end.
  ['answer', 'starting', 'unknown', true],
  ['answer', 'starting', 'waiting_for_lock', true],
  ['answer', 'active', 'active', false],
  ['read', 'starting', 'active', true],
  ['event', 'active', 'starting', true],
  ['event', 'unknown', 'starting', false],
] as const)('%s: %s elsewhere, beside one that is %s: shown is %s', (source, told, shown, is) => {
  const next = { id: 8, evseId: '5002', status: told };
  expect(isNews(next, { id: 7, evseId: '5001', status: shown }, source)).toBe(is);
});

test('late news of the charge before a boost do not hide that', () => {
  const boost = { id: 8, evseId: '5001', status: 'starting' };
  expect(isNews({ id: 7, evseId: '5001', status: 'active' }, boost, 'event')).toBe(false);
});

test('which charge is the active one, the backend knows best when it is asked', () => {
  const shown = { id: 7, status: 'active' };
  expect(isNews({ id: 6, status: 'active' }, shown, 'read')).toBe(true);
  expect(isNews({ id: 8, status: 'starting' }, shown, 'answer')).toBe(true);
  expect(isNews(null, shown, 'read')).toBe(true);
  expect(isNews(null, { id: 7, status: 'finished' }, 'read')).toBe(false);
  expect(isNews({ id: 7, status: 'active' }, { id: 7, status: 'finished' }, 'read')).toBe(false);
});
