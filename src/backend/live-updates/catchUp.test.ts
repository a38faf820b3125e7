import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

// A change of any table that it reads also runs this test.
import './catchUp';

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
