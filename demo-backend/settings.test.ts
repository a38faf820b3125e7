/** @jest-environment node */
import { EMAIL, startClient } from '@/platform/backend-client/startClient';

let client: Awaited<ReturnType<typeof startClient>>;
beforeAll(async () => {
  client = await startClient();
});
beforeEach(() => {
  client.control.reset();
  client.sdk.removeToken();
  client.sdk.setLanguage('en');
});
afterAll(() => client.close());

test.each([
  ['NL', 'none', { strategy: 'bill_after_session', paymentProcessor: { type: 'Payhub' } }],
  ['BG', 'login_link', {}],
  ['DE', 'login_link_and_password', { paymentProcessor: { type: 'Stripe' } }],
  ['LT', 'sso', {}],
  ['US', 'none', { strategy: 'minimum_balance', doNotAllowPaymentMethod: true }],
  ['', 'none', { paymentProcessor: { type: 'Payhub' } }],
])('in "%s" one signs in by %s', async (country, loginType, payments) => {
  const settings = client.sdk.settings();
  await expect(settings.getSettingPayments(country)).resolves.toMatchObject(payments);
  // The country is the one that the app named last.
  await expect(settings.getSettingLoginAndSignup()).resolves.toMatchObject({ loginType });
});

test('the live login link is told to the device that asked for it, and to no other', async () => {
  const { sdk, control } = client;
  const activeLink = async (device: string) => {
    sdk.setDeviceId(device);
    return (await sdk.settings().getSettingLoginAndSignup()).activeLoginLink;
  };
  sdk.setDeviceId('mine');
  const link = await sdk.registration().createLoginLink({ email: EMAIL });

  expect(await activeLink('mine')).toEqual(link);
  expect(await activeLink('another')).toBeNull();
  control.clock({ advanceMs: link.lifetimeInMinutes * 60_000 });
  expect(await activeLink('mine')).toBeNull();
});

test.each([
  ['en', 'Terms of Service', 'Germany', 'Name'],
  ['de', 'Nutzungsbedingungen', 'Deutschland', 'Name'],
  ['nb-NO', 'Vilkår for bruk', 'Tyskland', 'Navn'],
  ['fr', 'Terms of Service', 'Germany', 'Name'],
])('in "%s" the texts are in that language or English', async (language, title, country, label) => {
  const { sdk } = client;
  sdk.setLanguage(language);
  const [term] = await sdk.content().getTerms('');
  const { countries } = await sdk.settings().getSettingOperator();
  const { fields } = await sdk.invoices().getInvoiceDetails();

  expect(term?.title).toBe(title);
  expect(countries).toContainEqual({ code: 'DE', name: country });
  expect(fields?.name?.label).toBe(label);
  await expect(sdk.get(term!.urls.de!)).resolves.toContain('<h1>Nutzungsbedingungen</h1>');
});

test('terms are due until the driver has decided', async () => {
  const { sdk } = client;
  const due = async () =>
    (await sdk.content().getTerms('')).filter((term) => term.consent_required);
  await client.signIn('first@demo.test');
  expect(await due()).toHaveLength(2);

  await expect(
    sdk.content().createTermConsent({ terms: { '3': false, '1.2': true } }),
  ).rejects.toMatchObject({ response: { status: 422 } });
  await sdk.content().createTermConsent({ terms: { '3': true, '1.2': true } });
  expect(await due()).toEqual([]);
  expect(await sdk.profile().getProfile()).toMatchObject({ receiveNewsAndPromotions: true });
});

test('a profile takes what the operator asks for, and nothing else', async () => {
  const { sdk } = client;
  await client.signIn();
  await expect(
    sdk.profile().updateProfile({ firstName: '', email: 'link@demo.test' }),
  ).rejects.toMatchObject({
    response: {
      status: 422,
      data: { errors: { firstName: [expect.any(String)], email: [expect.any(String)] } },
    },
  });
  const change = { city: 'Oosterdam', phone: '+31687654321', id: 2, balances: [] };
  await sdk.profile().updateProfile(change);
  expect(await sdk.profile().getProfile()).toMatchObject({
    id: 1,
    city: 'Oosterdam',
    phone_verified_at: null,
    balances: [{ amount: 10 }],
  });
});
