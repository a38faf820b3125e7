/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { waitFor } from '@testing-library/react-native';

import { startStoreForEach } from '@/core/start/startStore';

import { ReservationEndpoints } from '../reservation';
// A change of any table that it reads also runs the first test.
import { catchUp } from './catchUp';

const app = startStoreForEach();

/** What a waking needn't ask for, though a backend's answer bears it. */
const others = [
  // The operator tells everybody the same.
  'ContentApiTag.Content',
  'EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps',
  'LocationApiTag.Filters',
  'PartnerApiTag.Partners',
  // Read each time they are wanted.
  'EmbeddedWebAppEndpointsTag.GetAppContent',
  'PaymentApiTag.GetPaymentMethodIntent',
  'ProfileApiTag.ExportUrl',
  'ProfileVerifyApiTag.ProfileVerify',
  'ScanQRApiTag.PersonalChargePointExist',
  // Live events alone tell them.
  'RfIdApiTag.RfIdTagBeingSetUp',
  'SessionApiTag.GetAutochargeAuthorizationId',
  // The waking asks for them in another way.
  'FavoritesApiTag.FavoritesLocations',
  'LocationApiTag.Pin',
  'SessionApiTag.GetActiveSession',
  'TermsApiTag.Terms',
];

test('every answer that can change while the phone sleeps is asked for when it wakes', () => {
  const backend = path.dirname(__dirname);
  const read = (file: string) => readFileSync(path.join(backend, file), 'utf8');
  const tags = readdirSync(backend, { recursive: true, encoding: 'utf8' })
    .filter((file) => /Endpoints\.ts$/.test(file))
    .flatMap((file) => [...read(file).matchAll(/const (\w+Tag) = {(.*?)} as const/gs)])
    .flatMap(([, table, names]) => names!.match(/\w+(?=:)/g)!.map((name) => `${table}.${name}`));
  const asked = read('live-updates/catchUp.ts');
  expect(tags.filter((tag) => !asked.includes(tag)).sort()).toEqual([...others].sort());
});

test('a reservation whose first answer fails after the waking is asked for again', async () => {
  await app.signIn('busy');
  const { getActiveReservation } = ReservationEndpoints.endpoints;
  const operation = 'reservations.getActiveReservation';
  app.control.answers({ operation, answers: [{ hold: 'sleep', status: 503 }] });
  app.takeAsked();
  const reading = app.store.dispatch(getActiveReservation.initiate());
  await waitFor(() => expect(app.takeAsked()).toContain(operation));
  app.store.dispatch(catchUp());
  app.control.release({ hold: 'sleep' });
  expect(await reading).toMatchObject({ isError: true });
  const held = () => getActiveReservation.select()(app.store.getState()).data;
  await waitFor(() => expect(held()).toMatchObject({ status: 'active' }));
});
