/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { startStoreForEach } from '@/core/start/startStore';
import type { ReservationSchema } from '@/platform/backend-client';

import { ReservationEndpoints, showReservation } from '.';

const operations = ReservationEndpoints.endpoints;
const { getActiveReservation, getReservationRestriction, getReservationQueueByEvseId } = operations;
const { createReservation, deleteReservation } = operations;

/**
 * The app's own words for a refusal, expected where the backend's message is missing or blank.
 */
const REFUSED = 'Your reservation request cannot be handled at this time. Please, try again later.';

const RESERVATION = 'accounts.full.reservation';

const app = startStoreForEach();
// `initiate` also subscribes. Without a subscriber, an invalidated tag would drop the cached
// reservation instead of reading it again.
beforeEach(async () => {
  await app.signIn('full');
  await app.store.dispatch(getActiveReservation.initiate());
  await app.store.dispatch(getReservationRestriction.initiate());
});

/**
 * Reads the cache and asks the backend nothing, so a test sees just what a screen would.
 */
const shown = () => getActiveReservation.select()(app.store.getState()).data;
const restriction = () => getReservationRestriction.select()(app.store.getState()).data;

test('a driver reserves, and what he cancelled holds nothing any longer', async () => {
  const { dispatch } = app.store;
  expect(shown()).toEqual({});

  await dispatch(createReservation.initiate('11'));
  expect(shown()).toMatchObject({
    evseId: '11',
    evseIdentifier: '5001',
    status: 'active',
    reservedAt: expect.any(String),
    periodMinutes: 15,
  });
  await dispatch(deleteReservation.initiate(shown()!.id!));
  // A cancellation with a known outcome doesn't read the reservation again, so the cancelled
  // record stays, with the two nulls that `cancelReservation` puts in, and isn't replaced by `{}`.
  expect(shown()).toMatchObject({
    evseId: '11',
    status: 'canceled',
    reservedAt: null,
    periodMinutes: null,
  });
});

test('what was read before a reservation or its end comes too late', async () => {
  const { dispatch } = app.store;
  // Starts a read whose answer, fixed now, is held until "slow" is released. That makes it older
  // than the change that the test carries out meanwhile.
  const readSlowly = (body: object) => {
    const operation = 'reservations.getActiveReservation';
    app.control.answers({ operation, answers: [{ body, hold: 'slow' }] });
    return dispatch(getActiveReservation.initiate(undefined, { forceRefetch: true }));
  };
  // This read says that there is no reservation. It arrives after the creation and must not empty
  // the cache.
  const before = readSlowly({});
  const { data } = await dispatch(createReservation.initiate('11'));
  app.control.release({ hold: 'slow' });
  await before;
  expect(shown()?.status).toBe('active');

  // The answer to the creation has the `reservation` key that the query unpacks, so it can serve
  // as an old read in which the reservation is still active.
  const meanwhile = readSlowly(data!);
  await dispatch(deleteReservation.initiate(shown()!.id!));
  app.control.release({ hold: 'slow' });
  await meanwhile;
  expect(shown()?.status).toBe('canceled');
});

test('what has ended before anybody has answered who made it stays over', async () => {
  const { control, store } = app;
  const operation = 'reservations.createReservation';
  // The backend makes the reservation at once, but its answer is held. News of the end can so
  // reach the app before the answer to the press.
  control.answers({ operation, answers: [{ carriedOut: true, hold: 'slow' }] });
  const answer = store.dispatch(createReservation.initiate('11'));
  await waitFor(() => expect(control.state({ path: RESERVATION })).toBeTruthy());
  const made = control.state({ path: RESERVATION }) as ReservationSchema;
  // The cache holds `{}` here, so the cancelled record is shown. The late answer then bears the
  // same id with an active status, and `showReservation` drops it as `isOverSince`.
  store.dispatch(showReservation({ ...made, status: 'canceled' }));
  control.release({ hold: 'slow' });
  await answer;
  expect(shown()?.status).toBe('canceled');
});

test('what has ended unheard before the answer to its press comes does not stay', async () => {
  const { control, store } = app;
  const operation = 'reservations.createReservation';
  control.answers({ operation, answers: [{ carriedOut: true, hold: 'slow' }] });
  const answer = store.dispatch(createReservation.initiate('11'));
  await waitFor(() => expect(control.state({ path: RESERVATION })).toBeTruthy());
  // Here the app isn't told of the end. The late answer is therefore shown as active at first, as
  // nothing in the cache speaks against it.
  control.changeState({ path: RESERVATION, value: null });
  control.release({ hold: 'slow' });
  await answer;
  // Waits for the read that the creation's invalidated tag starts. That read finds nothing and
  // empties the cache.
  await app.settled();
  expect(shown()).toEqual({});
});

test('a reservation in a queue is one record, and the queue is read again with every change', async () => {
  const { dispatch } = app.store;
  // "busy" holds it.
  const queue = dispatch(getReservationQueueByEvseId.initiate('24'));
  expect((await queue).data).toEqual({ reservationsCount: 0, userReservationIndex: null });

  // The queue is read again only after a mutation has invalidated its tag, so the cache is looked
  // at once that read is over.
  const readQueue = async () => {
    await app.settled();
    return getReservationQueueByEvseId.select('24')(app.store.getState()).data;
  };
  await dispatch(createReservation.initiate('24'));
  // The index counts from zero: the driver is first in a queue of one. It is null when he isn't in
  // the queue.
  expect(await readQueue()).toEqual({ reservationsCount: 1, userReservationIndex: 0 });
  // Reads through the query, so that the record compared below comes from its merged `reservation`
  // and `queued`, not from the answer to the creation.
  await dispatch(getActiveReservation.initiate(undefined, { forceRefetch: true }));
  expect(shown()).toMatchObject({ status: 'queued', evseId: '24', periodMinutes: 15 });
  await dispatch(deleteReservation.initiate(shown()!.id!));
  expect(await readQueue()).toEqual({ reservationsCount: 0, userReservationIndex: null });
});

// Each row gives the answer, the message in the mutation's error and the restriction shown
// afterwards. Three blanks stay as they are in the error, but `showRefusal` puts the app's own
// words in their place. A 500 or a dropped connection is no refusal and leaves the restriction
// empty.
test.each([
  ['says why', { status: 422, body: { message: 'Only one' } }, 'Only one', 'Only one'],
  ['says nothing', { status: 422, body: { message: '   ' } }, '   ', REFUSED],
  ['has no words', { status: 401 }, undefined, REFUSED],
  // Those pass: he may try again.
  ['is a fault', { status: 500 }, undefined, ''],
  ['does not come', { drop: true }, undefined, ''],
])(
  'a driver may not reserve after an answer that %s, but for a while',
  async (_, answer, message, text) => {
    const operation = 'reservations.createReservation';
    // With `repeat` the outcome is the same however often the operation is asked.
    app.control.answers({ operation, answers: [answer], repeat: true });
    const { error } = await app.store.dispatch(createReservation.initiate('11'));
    // `toEqual` passes over undefined properties, so an error without a message matches too.
    expect(error).toEqual({ message });
    expect(restriction()).toBe(text);
    expect(shown()).toEqual({});
    expect(app.store.getState().authentication.isAuthenticated).toBe(true);
  },
);

test('what can not be cancelled stays, and a driver who may not reserve reads why', async () => {
  const { dispatch } = app.store;
  await dispatch(createReservation.initiate('11'));
  app.control.answers({ operation: 'reservations.deleteReservation', answers: [{ status: 500 }] });
  const { error } = await dispatch(deleteReservation.initiate(shown()!.id!));
  // Cancelling hands on the failure as it came, with its response, whereas creating reduces it to
  // a message.
  expect(error).toMatchObject({ response: { status: 500 } });
  expect(shown()?.status).toBe('active');

  const path = 'accounts.full.reservationRestriction';
  app.control.changeState({ path, value: 'Twice you did not come' });
  await dispatch(getReservationRestriction.initiate(undefined, { forceRefetch: true }));
  expect(restriction()).toBe('Twice you did not come');
});

test('a reservation and its end show as soon as somebody can tell of them', async () => {
  const { control, store } = app;
  // The backend carries out the write but answers 504, and the next read fails with 503. Neither
  // the answer nor that read can then tell what happened, so the mutation ends in an error.
  const hearNothingOf = (operation: 'createReservation' | 'deleteReservation') => {
    const answers = [{ carriedOut: true, status: 504 }];
    control.answers({ operation: `reservations.${operation}`, answers });
    control.answers({ operation: 'reservations.getActiveReservation', answers: [{ status: 503 }] });
  };
  hearNothingOf('createReservation');
  expect((await store.dispatch(createReservation.initiate('11'))).error).toBeDefined();
  // The read after the invalidated tag is the first to succeed, and it brings the reservation that
  // the error had left open.
  await app.settled();
  expect(shown()?.status).toBe('active');

  hearNothingOf('deleteReservation');
  const { error } = await store.dispatch(deleteReservation.initiate(shown()!.id!));
  expect(error).toBeDefined();
  await app.settled();
  // The end comes from a read this time, not from the answer to the cancellation, so there is no
  // cancelled record to show.
  expect(shown()).toEqual({});
});

test('a queue that can not be read fails without signing anybody out', async () => {
  const operation = 'reservations.getReservationQueueByEvseId';
  app.control.answers({ operation, answers: [{ status: 401 }], repeat: true });
  const { isError, error } = await app.store.dispatch(getReservationQueueByEvseId.initiate('11'));
  expect({ isError, error }).toEqual({ isError: true, error: {} });
  expect(app.store.getState().authentication.isAuthenticated).toBe(true);
});
