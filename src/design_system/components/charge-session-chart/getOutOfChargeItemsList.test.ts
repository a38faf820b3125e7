/*
 * Runs several schedules against one fixed history and checks which measured values survive.
 */
import { getOutOfChargeItemsList } from './getOutOfChargeItemsList';

const toPoints = (values: Record<string, number | null>) =>
  Object.entries(values).map(([time, value]) => ({ time: new Date(`2022-09-12T${time}`), value }));

const history = toPoints({ '20:30': 1, '20:31': 2, '21:00': 3, '21:30': 4, '21:31': 5 });

// In the first case the span runs from 20:30:59 to 21:30 with both ends included, so 2, 3 and 4
// stay.
test.each([
  ['zeros between two loads', { '20:30:59': 0, '21:29:59': 0, '21:30': 10.8 }, [2, 3, 4]],
  ['zeros up to a gap', { '20:30': 3, '20:31': 0, '21:00': null, '21:31': 3 }, [2, 3]],
  ['zeros up to the end', { '20:30': 3, '20:31': 0, '23:00': 0 }, []],
  ['no schedule', {}, []],
])('%s', (_, schedule, expected) => {
  const points = getOutOfChargeItemsList(toPoints(schedule), history);
  expect(points.map(({ time }) => time)).toEqual(history.map(({ time }) => time));
  // An empty array flattens to nothing, which drops the nulls.
  expect(points.flatMap(({ value }) => value ?? [])).toEqual(expected);
});
