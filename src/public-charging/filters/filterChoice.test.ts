import type { MapFilters } from '@/backend/map';

import {
  isSameChoice,
  toFilterChoice,
  toggleCurrent,
  togglePlug,
  toMapFilters,
} from './filterChoice';

const nothing = toFilterChoice({});

test.each<[string, MapFilters]>([
  ['nothing', {}],
  ['plugs', { plug_type: ['ccs2', 'type2'] }],
  ['direct current', { current_type: 'dc' }],
  ['all', { current_type: 'ac', cable_only: true, free_only: true, min_power: 50 }],
])('filters survive the form: %s', (_, filters) => {
  expect(toMapFilters(toFilterChoice(filters))).toEqual(filters);
});

test('one kind of current always stays', () => {
  const onlyDc = toggleCurrent(nothing, 'ac');
  expect(toMapFilters(onlyDc)).toEqual({ current_type: 'dc' });
  expect(toggleCurrent(onlyDc, 'dc')).toEqual(onlyDc);
  expect(toMapFilters(toggleCurrent(onlyDc, 'ac'))).toEqual({});
});

test('a choice that was taken back is no change, whatever its order', () => {
  const both = togglePlug(togglePlug(nothing, 'type2'), 'ccs2');
  const other = togglePlug(togglePlug(nothing, 'ccs2'), 'type2');
  expect(isSameChoice(both, other)).toBe(true);
  expect(isSameChoice(both, nothing)).toBe(false);
  expect(isSameChoice(togglePlug(togglePlug(both, 'type2'), 'ccs2'), nothing)).toBe(true);
});
