import { getActiveReservationDescription, getStartReservationDescription } from './descriptions';

test.each([
  [{ reservationsCount: 3, userReservationIndex: 0 }, /no one in the queue before you/],
  [{ reservationsCount: 3, userReservationIndex: 2 }, /\b2\b.* 15 minutes/],
  [{ reservationsCount: 3, userReservationIndex: null }, /\b3\b.* 15 minutes/],
])('who waits in %j', (queue, text) => {
  expect(getActiveReservationDescription(queue, 15)).toMatch(text);
});

test.each([
  [undefined, /no one in the queue before you/],
  [0, /no one in the queue before you/],
  [1, /\b1\b.* 15 minutes/],
])('who would reserve behind %s', (count, text) => {
  expect(getStartReservationDescription(count, 15)).toMatch(text);
});
