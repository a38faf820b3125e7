/*
 * Checks `whenKept` at charge point 11 for reservation 7, pairing what the charge point says with
 * what the reservation says, also where the two disagree.
 */
import { whenKept } from './whenKept';

test.each([
  ['held for him', 7, { status: 'active' }, 'now'],
  ['busy while he queues', null, { status: 'queued' }, 'later'],
  ['held for another while he queues', 9, { status: 'queued' }, 'later'],
  ['just reserved, and does not know yet', null, { status: 'active' }, 'later'],
  ['just given up, and does not know yet', 7, { status: 'canceled' }, 'now'],
  ['free again', null, { status: 'canceled' }, undefined],
  ['held for another after him', 9, { status: 'expired' }, undefined],
  ['beside the one that he has reserved', null, { status: 'active', evseId: '12' }, undefined],
  ['held for another', 9, undefined, undefined],
])('a charge point that is %s', (_, reservationId, changes, when) => {
  // Changes come last, so a row can move the reservation to "12". Without changes there is no
  // reservation at all.
  const reservation = changes && { id: 7, evseId: '11', ...changes };
  expect(whenKept({ id: '11', reservationId }, reservation)).toBe(when);
});
