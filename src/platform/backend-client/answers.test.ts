/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { liveEvents } from './liveEvents';
import { SDK } from './SDK';
import { OAUTH } from './startClient';

/**
 * Holds the body that the server sends for every request. It is shared by all tests here, so each
 * test sets it before it asks, and tests that ask must not run at the same time.
 */
let answer = '';
const server = createServer((_, response) => response.end(answer));
/**
 * Assigned in `beforeAll`, once the port is known. The table below is built earlier than that, so
 * its cases reach `sdk` through arrow functions that run only inside a test.
 */
let sdk: SDK;
beforeAll(async () => {
  // Port 0 lets the system pick a free port, and `address()` tells which one only after the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  sdk = new SDK(`http://localhost:${port}`, OAUTH, undefined, () => {});
});
afterAll(() => server.close());

/**
 * The server answers with status 200 throughout, so a failure here comes from the body alone.
 */
const FAILURE = expect.objectContaining({ code: 'ERR_BAD_RESPONSE', response: undefined });
/**
 * Begins with a line break, so a page has to be recognised behind leading white space too.
 */
const page = '\n<!doctype html><title>Welcome to our network</title>';

/** Each way to ask, with what it makes of each answer. */
const cases: [string, () => Promise<unknown>, Record<string, unknown>][] = [
  [
    'a list',
    () => sdk.partners().getPartners(),
    { null: [], '': [], '[null,{"id":1}]': [{ id: 1 }], '{}': FAILURE, '"no"': FAILURE },
  ],
  [
    'a page of a list',
    () => sdk.payment().getProfileBalanceHistory(1, 10),
    {
      null: { data: [] },
      '[]': { data: [] },
      '{"lastPage":1}': { data: [], lastPage: 1 },
      '[1]': FAILURE,
    },
  ],
  [
    'a record',
    () => sdk.sessions().getSessionActive(),
    {
      '{}': {},
      '[]': {},
      '{"session":"no"}': FAILURE,
      null: FAILURE,
      '': FAILURE,
      '"no"': FAILURE,
      '[1]': FAILURE,
    },
  ],
  [
    'a text',
    () => sdk.embeddedWebApps().getEmbeddedUrlTrigger('1', 'login'),
    { '"<p>Hi</p>"': '<p>Hi</p>', null: FAILURE, [page]: FAILURE },
  ],
  [
    'what nobody reads',
    () => sdk.registration().createLogout(),
    { null: null, '': undefined, Done: 'Done', [page]: FAILURE },
  ],
  [
    'a login link',
    () => sdk.registration().createLoginLink({ email: 'a@b.test' }),
    { null: FAILURE, '{}': FAILURE },
  ],
  ['a token', () => sdk.acquireAdHocToken(), { '{}': FAILURE, [page]: FAILURE }],
];

// Makes one test of each pair of question and body, so 'a list' gives five. An unquoted `null` key
// becomes the text `null`, which is valid JSON, whereas '' sends no body at all.
test.each(
  cases.flatMap(([kind, ask, answers]) =>
    Object.entries(answers).map(([text, expected]) => ({ kind, ask, text, expected })),
  ),
)('$kind, answered with $text', async ({ ask, text, expected }) => {
  answer = text;
  // The catch turns a rejection into a plain value, so one comparison serves both results and
  // failures.
  await expect(ask().catch((failure) => failure)).resolves.toEqual(expected);
});

test('pins and locations that lie nowhere are left out, and chargers keep what they have', async () => {
  // The missing connectors have to come out as an empty list, or code that loops over them would
  // break.
  const evse = { id: '11', connectors: null };
  answer = JSON.stringify({
    pins: [{ id: 1, geo: null }, { id: 2 }, { id: 3, geo: '52.3,4.9' }, { id: 4, geo: 'here' }],
    locations: [
      { id: 1, location: '' },
      { id: 2, location: '52.3,4.9', zones: [null, { title: 'Roof', evses: [evse, null] }] },
      { id: 3, location: '-1, 0', zones: null },
    ],
  });
  // Only '52.3,4.9' holds two finite numbers; null, a missing field and 'here' do not.
  expect((await sdk.locations().getPinById(1)).pins).toEqual([{ id: 3, geo: '52.3,4.9' }]);
  const { locations } = await sdk.locations().createLocations({ locations: {} });
  expect(locations).toMatchObject([
    { id: 2, zones: [{ title: 'Roof', evses: [{ id: '11', connectors: [] }] }] },
    { id: 3, zones: [] },
  ]);
});

// A payload has to throw when a needed field is null, and also when the whole event is null.
test('a live event without what it tells is none', () => {
  const { listenToBalanceChanged: balance, listenToLocationChanged: location } = {
    ...liveEvents.user,
    ...liveEvents.locations,
  };
  expect(() => balance.payload({ balance: 5, currency: null })).toThrow();
  expect(() => location.payload(null)).toThrow();
});
