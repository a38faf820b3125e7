/** @jest-environment node */
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { startStoreForEach } from '@/core/start/startStore';
import { createStore } from '@/core/start/store';

import { selectPaymentsAtBank, stopWaitingForBank, waitForBank } from '.';

const app = startStoreForEach();

const payment = (transactionId: string) => ({
  transactionId,
  done: 'Paid',
  failed: 'Not paid',
  changes: [],
});
/**
 * The default is evaluated at each call, so it's the current store of the app.
 */
const waiting = (store = app.store) =>
  selectPaymentsAtBank(store.getState()).map(({ transactionId }) => transactionId);

test('payments wait at the bank side by side, also after the end of the app, but not of the login', async () => {
  await app.signIn('full');
  // The second 'b' replaces the first and goes to the end: a, b, c becomes a, c, b. Without 'a'
  // that leaves c, b.
  for (const id of ['a', 'b', 'c', 'b']) app.store.dispatch(waitForBank(payment(id)));
  app.store.dispatch(stopWaitingForBank(payment('a')));
  expect(waiting()).toEqual(['c', 'b']);
  // A new store reads its first state from storage, as the next start of the app does.
  expect(waiting(createStore())).toEqual(['c', 'b']);

  AuthenticationService.resetAppState(app.store.dispatch);
  expect(waiting()).toEqual([]);
  // Had the logout emptied only the store's state, the payments would come back here.
  expect(waiting(createStore())).toEqual([]);
});
