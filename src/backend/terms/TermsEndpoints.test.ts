/** @jest-environment node */
import { backendConfiguration } from '@/core/configuration';
import { skipWaits, startStore, startStoreForEach } from '@/core/start/startStore';

import { TermsEndpoints, TermsStorage } from '.';

const { consent, getTerms, loadTermContent } = TermsEndpoints.endpoints;

const app = startStoreForEach();

/**
 * Version ids of the terms still waiting for a decision. It reads the cache without fetching, so
 * `getTerms` must have been answered before.
 */
const due = () =>
  getTerms
    .select()(app.store.getState())
    .data!.filter((term) => term.consent_required)
    .map((term) => term.version_id);

test('a term leads to its document', async () => {
  const { dispatch } = app.store;
  const { data: terms } = await dispatch(getTerms.initiate());
  expect(app.control.log().at(-1)).toMatchObject({ operation: 'content.getTerms', args: [''] });
  const { data: document } = await dispatch(loadTermContent.initiate(terms![0]!.urls.de!));
  expect(document).toContain('Laden Sie umsichtig');
});

test("the terms are those of the build's country until the driver or the operator chooses", async () => {
  jest.replaceProperty(backendConfiguration, 'operatorCountry', 'DE');
  await app.store.dispatch(getTerms.initiate());
  expect(app.control.log().at(-1)).toMatchObject({ operation: 'content.getTerms', args: ['DE'] });
  // The configuration is shared, so the real country is put back for the tests that follow.
  jest.restoreAllMocks();
});

test('a consent counts here whatever it says, and even if the backend never hears of it', async () => {
  const { dispatch } = app.store;
  await app.signIn('first');
  await dispatch(getTerms.initiate());
  expect(due()).toEqual(['3', '1.2']);

  // The failure repeats, so no retry can succeed.
  app.control.answers({
    operation: 'content.createTermConsent',
    answers: [{ status: 500 }],
    repeat: true,
  });
  // Takes out the calls made so far, so that the list checked below holds only those of the
  // consent.
  app.takeAsked();
  const started = Date.now();
  let ended = 0;
  const { error } = await skipWaits(async () => {
    const result = await dispatch(consent.initiate({ terms: { '1.2': false } }));
    // Noted inside the callback, so that the time measured ends with the mutation and not with
    // `skipWaits`.
    ended = Date.now();
    return result;
  });
  expect(error).toMatchObject({ response: { status: 500 } });
  // The first call and two retries. The waits between them come to 3 seconds.
  expect(app.takeAsked()).toEqual(Array(3).fill('content.createTermConsent'));
  expect(Math.round((ended - started) / 1000)).toBe(3);
  // The request failed and the answer was `false`, yet '1.2' is no longer due. '3' was not
  // answered and stays.
  expect(due()).toEqual(['3']);
});

test('terms that were on their way do not ask for the consent again', async () => {
  const { dispatch } = app.store;
  await app.signIn('first');
  const { data: body } = await dispatch(getTerms.initiate());
  // An answer from before the consent, held back so that it arrives after it.
  app.control.answers({ operation: 'content.getTerms', answers: [{ body, hold: 'older' }] });
  // Without `forceRefetch` the cached terms would serve and no request would be under way.
  const read = dispatch(getTerms.initiate(undefined, { forceRefetch: true }));
  await dispatch(consent.initiate({ terms: { 3: true, '1.2': true } }));
  app.control.release({ hold: 'older' });
  await read;
  await app.settled();
  // The late answer still marks both terms as due, but it must not undo the consent.
  expect(due()).toEqual([]);
});

test('a guest who accepts the terms finds them accepted at the next start', async () => {
  // Goes to storage only, without an action, so the second store can learn of it only by reading
  // storage at its start.
  TermsStorage.setTermsAccepted();
  const next = await startStore();
  expect(next.store.getState().termsAndPolicies.hasAcceptedTerms).toBe(true);
  await next.stop();
});
