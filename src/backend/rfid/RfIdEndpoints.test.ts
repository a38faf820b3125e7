/** @jest-environment node */
import { startStoreForEach } from '@/core/start/startStore';
import type { IdTagTypeEnum } from '@/platform/backend-client';

import { RfIdEndpoints } from './RfIdEndpoints';

const {
  createRfIdTag,
  deleteRegisterRfId,
  deleteRfIdTag,
  getRfIdTagBeingSetUp,
  getRfIdTags,
  registerRfId,
  updateRfIdTag,
} = RfIdEndpoints.endpoints;

const app = startStoreForEach();
// Fills both lists and subscribes to them, since changes are made only in a list that has been
// read. `takeAsked` then clears the record, so a test sees just its own requests.
beforeEach(async () => {
  await app.signIn('full');
  await app.store.dispatch(getRfIdTags.initiate('rfid'));
  await app.store.dispatch(getRfIdTags.initiate('mac_address'));
  await app.store.dispatch(getRfIdTagBeingSetUp.initiate());
  app.takeAsked();
});

const shown = (type: IdTagTypeEnum) =>
  getRfIdTags
    .select(type)(app.store.getState())
    .data!.map(({ name }) => name);
const beingSetUp = () => getRfIdTagBeingSetUp.select()(app.store.getState()).data;
/**
 * Stands in for the live event, as the query itself yields nothing but `{}`. A null id means a
 * card that belongs to somebody.
 */
const holdCard = (id: number | null) =>
  app.store.dispatch(
    RfIdEndpoints.util.updateQueryData('getRfIdTagBeingSetUp', undefined, () => ({ id }) as object),
  );

test('cards and cars are listed apart, and change in place', async () => {
  const { dispatch } = app.store;
  expect(shown('mac_address')).toEqual(['Blue hatchback', 'Van']);

  const { data: card } = await dispatch(createRfIdTag.initiate({ token: '04A2', name: 'New' }));
  expect(shown('rfid').at(-1)).toBe('New');

  holdCard(card!.id);
  const payload = { name: 'Glove box' };
  // The id goes in as a string on purpose: the tag must be found in the list whichever form its id
  // has.
  await dispatch(updateRfIdTag.initiate({ id: String(card!.id), type: 'rfid', payload }));
  expect(shown('rfid').at(-1)).toBe('Glove box');
  expect(shown('rfid')).toHaveLength(5);
  // A change that succeeds also empties the tag being set up, and so does the deletion below.
  expect(beingSetUp()).toEqual({});

  holdCard(null);
  await dispatch(deleteRfIdTag.initiate({ id: String(card!.id), type: 'rfid' }));
  expect(shown('rfid')).toHaveLength(4);
  expect(beingSetUp()).toEqual({});
  expect(shown('mac_address')).toHaveLength(2);
  // No list was read in between, which proves that the cached lists were changed from the answers
  // alone.
  expect(app.takeAsked()).toEqual([
    'rfid.createProfileRfids',
    'rfid.updateProfileRfid',
    'rfid.deleteProfileRfid',
  ]);
});

test('a tag that the list lacks joins it once changed; a refused change leaves it', async () => {
  const { dispatch } = app.store;
  // Tag 12 is the car "Van", which the list of cards lacks, so `putTag` appends it instead of
  // replacing an entry.
  await dispatch(updateRfIdTag.initiate({ id: 12, type: 'rfid', payload: {} }));
  expect(shown('rfid').at(-1)).toBe('Van');

  // The refusal ends the write before it reaches the cached list.
  app.control.answers({ operation: 'rfid.deleteProfileRfid', answers: [{ status: 409 }] });
  await dispatch(deleteRfIdTag.initiate({ id: 1, type: 'rfid' }));
  expect(shown('rfid')).toContain('Key ring');
});

test('a card that is tried again after a lost answer bears the last name', async () => {
  const { dispatch } = app.store;
  app.control.answers({
    operation: 'rfid.createProfileRfids',
    answers: [{ carriedOut: true, status: 504 }],
  });
  // The read that should settle the lost answer fails as well, so the first try ends in an error
  // although the card was added.
  app.control.answers({ operation: 'rfid.getProfileRfids', answers: [{ status: 503 }] });
  const add = (name: string, payment_method: number) =>
    dispatch(createRfIdTag.initiate({ token: '04A2', name, payment_method }));
  expect((await add('Now', 41)).error).toBeDefined();
  // If this try gets the card of the first, with "Now" and 41, `createRfIdTag` sees that the
  // values differ and sends a change to "New" and 77. The list grows from four to five, not six.
  expect((await add('New', 77)).data).toMatchObject({ name: 'New', payment_method: 77 });
  expect(shown('rfid')).toHaveLength(5);
  expect(shown('rfid').at(-1)).toBe('New');
});

test('who gives up is not overtaken by the answer that he has waited for', async () => {
  const { dispatch } = app.store;
  app.control.answers({
    operation: 'rfid.createProfileRfidRegister',
    answers: [{ carriedOut: true, delayMs: 50 }],
  });
  // Not awaited, so giving up begins while the answer is still 50 ms away. Both mutations share
  // one name for `inTurn`, and the deletion has to be asked second. In the other order the charger
  // would go on waiting for a card.
  const registered = dispatch(registerRfId.initiate({ evse_identifier: '5001' }));
  await dispatch(deleteRegisterRfId.initiate());
  expect((await registered).data).toEqual({ timeout: 60 });
  expect(app.takeAsked()).toEqual([
    'rfid.createProfileRfidRegister',
    'rfid.deleteProfileRfidRegister',
  ]);
});

test('a charger waits for a card until the driver gives up', async () => {
  const { dispatch } = app.store;
  // Looks into the backend's own state, as the app keeps no record of a charger that waits.
  const reading = () => app.control.state({ path: 'accounts.full' }) as { cardReading?: object };
  const { data } = await dispatch(registerRfId.initiate({ evse_identifier: '5001' }));
  expect(data).toEqual({ timeout: 60 });
  expect(reading().cardReading).toMatchObject({ charger: '5001' });
  await dispatch(deleteRegisterRfId.initiate());
  expect(reading().cardReading).toBeUndefined();

  await dispatch(registerRfId.initiate({ evse_identifier: '5001' }));
  // Five of the sixty seconds pass. The list read afterwards has a fifth card, though
  // `createRfIdTag` was never called.
  app.control.clock({ advanceMs: 5000 });
  await dispatch(getRfIdTags.initiate('rfid', { forceRefetch: true }));
  expect(shown('rfid')).toHaveLength(5);
});
