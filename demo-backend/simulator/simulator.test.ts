/** @jest-environment node */
import axios from 'axios';

import { PrivateChannels, PublicChannels } from '@/platform/backend-client';
import { EMAIL, startClient, until } from '@/platform/backend-client/startClient';

let client: Awaited<ReturnType<typeof startClient>>;
let live: ReturnType<typeof client.sdk.setUpBroadcastUpdates>;
/** What the app hears, in order. */
let heard: { event: string; payload: any }[];

beforeEach(async () => {
  client = await startClient();
  await client.signIn();
  heard = [];
  const hear = (event: string) => (payload: unknown) => void heard.push({ event, payload });

  live = client.sdk.setUpBroadcastUpdates({ endpoint: client.url, channel: 'demo' });
  live.connect();
  const user = live.subscribeToPrivateChannel(PrivateChannels.User, 1);
  user.listenToSessionChanged(hear('changed'));
  user.listenToSessionEnded(hear('ended'));
  user.listenToAllSessionReceiptsAreIssued(hear('receipt'));
  user.listenToReservationChanged(hear('reservation'));
  const everybody = live.subscribeToChannel(PublicChannels.Locations);
  everybody.listenToEVSEAvailable(hear('free'));
  everybody.listenToEVSEUnavailable(hear('taken'));
  await until(
    () =>
      client.control.event({
        event: 'listenToSessionChanged',
        email: EMAIL,
        payload: { session: { id: 1, status: 'active' } },
      }).reached,
  );
  await until(() => heard.length);
  heard.length = 0;
});
afterEach(async () => {
  live.disconnect();
  await client.close();
});

const pass = (seconds: number) => client.control.clock({ advanceMs: seconds * 1000 });
const drive = (name: string, values: object = {}) =>
  client.control.session({ email: EMAIL, do: name, ...values });
const last = (event: string) => heard.findLast((one) => one.event === event)?.payload;
/** Each event overtakes none before it. */
const hears = async (event: string) => {
  await until(() => last(event));
  return last(event);
};

test('a charge runs its course, and everybody sees it at the charger', async () => {
  const { session } = await client.sdk
    .sessions()
    .createSessionStart({ evseId: 12, paymentMethodId: 41 });
  expect(session).toMatchObject({ status: 'starting', evseStatus: 'preparing', energy: 0 });
  expect(await hears('taken')).toMatchObject({ location_id: 1, evse_id: '12' });
  // His other phone hasn't asked.
  expect((await hears('changed')).session).toMatchObject({ status: 'starting' });
  heard.length = 0;
  await expect(client.sdk.sessions().createSessionStart({ evseId: 11 })).rejects.toMatchObject({
    response: { status: 409 },
  });

  pass(4);
  expect((await hears('changed')).session).toMatchObject({ status: 'active', energy: 0 });
  heard.length = 0;
  pass(3600);
  const { session: running } = await hears('changed');
  expect(running).toMatchObject({ energy: 39_000, totalDuration: 3600, carBatteryPercent: 85 });
  expect(running.power).toBeGreaterThan(30_000);
  // 39 kWh for 0.30 each, an hour for 0.05 every five minutes, and 1 for the cable.
  expect(running.totalAmount).toBe(13.3);

  await client.signIn();
  await client.sdk.sessions().createSessionEnd(session!.id);
  pass(0);
  pass(0);
  const { session: ended } = await hears('ended');
  expect(ended).toMatchObject({
    status: 'finished',
    stopReason: 'standard_stop',
    paymentStatus: 'paid',
    paymentDetails: { type: 'card', methodId: 41 },
    amountDue: 0,
    power: 0,
  });
  const times = ended.powerHistory.map(({ timestamp }: any) => Date.parse(timestamp));
  const gaps = times.slice(1).filter((time: number, index: number) => time - times[index] > 60_000);
  expect(gaps).toHaveLength(1);
  expect(await hears('free')).toMatchObject({ evse_id: '12', reservation_id: null });

  pass(0);
  const { sessionId, receiptUrl } = await hears('receipt');
  expect(sessionId).toBe(session!.id);
  const receipt = await axios.get(receiptUrl, { responseType: 'text' });
  expect(receipt.headers['content-type']).toBe('application/pdf');
  expect(receipt.data).toContain('Old Harbour');
  expect(receipt.data).toContain('13.30 EUR');
});

test.each([
  ['expire', {}, 'ended', { status: 'expired', totalAmount: 0 }],
  ['fail', {}, 'ended', { status: 'failed' }],
  ['finish', { stopReason: 'time_limit' }, 'ended', { stopReason: 'time_limit' }],
  ['lose', {}, 'changed', { status: 'unknown' }],
  ['waitForLock', {}, 'changed', { status: 'waiting_for_lock' }],
  ['change', { isPersonal: true }, 'changed', { isPersonal: true }],
  ['useAllowance', {}, 'changed', { isUsingChargingAllowance: true }],
  ['askBank', {}, 'changed', { scaPendingTransaction: { status: 'pending' } }],
  ['schedule', {}, 'changed', { smartCharging: { mode: 'optimised' } }],
])('a tester can let a session %s %j', async (name, values, event, expected) => {
  drive('start', { evseId: 11 });
  await hears('changed');
  heard.length = 0;
  drive(name, values);
  expect((await hears(event)).session).toMatchObject(expected);
});

// The start screen promises that the card is only charged for what the balance can't pay.
test.each([
  ['the balance, if it suffices', 11, 41, 4, { type: 'voucher' }, 6],
  ['a card the rest', 11, 41, 12, { type: 'card', methodId: 41 }, 0],
  ['an employer all', 11, 90, 4, { type: 'card', methodId: 90 }, 10],
  ["a card all at another operator's", 131, 41, 4, { type: 'card', methodId: 41 }, 10],
])('%s is what pays', async (_, evseId, paymentMethodId, totalAmount, paymentDetails, left) => {
  drive('start', { evseId, paymentMethodId });
  drive('change', { totalAmount });
  drive('finish');
  expect((await hears('ended')).session).toMatchObject({
    paymentStatus: 'paid',
    amountDue: 0,
    paymentDetails,
  });
  expect(client.control.state({ path: 'accounts.full.profile.balances' })).toMatchObject([
    { amount: left },
  ]);
});

test('an optimised charge is planned until the time that the driver chose', async () => {
  client.control.clock({ now: '2027-03-01T23:10:00-05:00' });
  const smartCharging = { enabled: true, top_up_kwh: 20, charge_by_time: '02:00' };
  drive('start', { evseId: 11, smartCharging });
  const { smartChargingSchedule } = (await hears('changed')).session;
  expect(Date.parse(smartChargingSchedule.at(-1).timestamp)).toBe(
    Date.parse('2027-03-02T02:00:00-05:00'),
  );
});

test('who waits gets the charger when the one before him does not come', async () => {
  const { reservation } = await client.sdk.reservations().createReservation({ evseId: '24' });
  expect(reservation).toMatchObject({ status: 'queued' });
  pass(13 * 3600);
  expect(await hears('reservation')).toMatchObject({
    reservation: { id: reservation.id, status: 'active', reservedAt: expect.any(String) },
  });

  await client.signIn();
  await client.sdk.sessions().createSessionStart({ evseId: 24, paymentMethodId: 41 });
  await until(() => last('reservation').reservation.status === 'done');
});

test('a boost goes on at full power, and begins a finished charge anew', async () => {
  drive('start', { evseId: 11, paymentMethodId: 41, smartCharging: { enabled: true } });
  drive('plugIn');
  const { id } = (await hears('changed')).session;
  const smartCharging = { enabled: false };
  const boosted = await client.sdk.sessions().updateSession(id, { smartCharging });
  expect(boosted.session).toMatchObject({ id, isOptimized: false });

  drive('change', { evseStatus: 'finishing' });
  const anew = await client.sdk.sessions().createSessionStart({ evseId: 11, smartCharging });
  expect(anew.session).toMatchObject({ id: id + 1, status: 'active', paymentMethodId: 41 });
});
