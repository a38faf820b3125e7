/** @jest-environment node */
import type { Operation } from '@/platform/backend-client/Operation';
import { operations } from '@/platform/backend-client/operations';
import { startClient } from '@/platform/backend-client/startClient';

/**
 * One backend and client serve all the tests, because starting them is shared in beforeAll; the
 * tests themselves bring the world back to its start.
 */
let client: Awaited<ReturnType<typeof startClient>>;
beforeAll(async () => {
  client = await startClient();
});
afterAll(() => client.close());

/**
 * Makes one row per operation, named like locations.getPins, with the names of its arguments. An
 * operation added to a group is thus tested without a new row here.
 */
const calls = Object.entries(operations).flatMap(([group, members]) =>
  Object.entries<Operation>(members).map(([name, { names }]) => ({
    operation: `${group}.${name}`,
    names,
  })),
);

/** Something for everyone: each operation finds its own fields in it. */
const body = {
  email: 'full@demo.test',
  clientId: 'demo-app',
  clientSecret: 'demo-secret',
  password: 'Passw0rd!',
  password_confirmation: 'Passw0rd!',
  oldPassword: 'Passw0rd!',
  confirmedPassword: 'Passw0rd!',
  code: '0000',
  token: '0000',
  type: 'email',
  evseId: '11',
  paymentMethodId: 41,
  paymentMethod: 41,
  plan: 1,
  partnerId: 1,
  voucher: 'GIFT10',
  locations: {},
  pinImages: {},
  terms: {},
  client_type: 'individual',
  individual_country: 'NL',
  name: 'Robin',
};

/** Every other argument is 41. */
const known: Record<string, unknown> = {
  body,
  sessionId: 77,
  packageId: 5,
  tagId: 1,
  trigger: 'login',
  startDate: '2026-01-01',
  endDate: '2030-01-01',
};

/** They need what this driver doesn't have. */
const refused: Record<string, number> = {
  'locations.getLocationWithEVSEIdentifierById': 404,
  'partners.createProfileAcceptInvite': 404,
  'payment.createProfilePaymentMethods': 422,
  'payment.getPaymentTransactionByPaymentTransactionId': 404,
  'payment.updatePaymentTransactionCancelSca': 404,
  'profile.createProfileVerify': 400,
  'registration.createPasswordReset': 400,
  'reservations.deleteReservation': 404,
  'sessions.createSessionEnd': 409,
  'subscriptions.createSubscriptionPay': 404,
  'subscriptions.updateSubscriptionCancel': 404,
};

test.each(calls)('$operation answers', async ({ operation, names }) => {
  // Some operations destroy what others need: deleteProfile removes the very account that signs
  // in. So the world is reset before each sign-in.
  client.control.reset();
  await client.signIn();
  const [group, name] = operation.split('.');
  // Values are chosen by argument name: tagId gives 1, body the shared object, and a name not
  // listed in known gives 41.
  const values = names.map((argument) => known[argument] ?? 41);

  // Group and method are looked up by name, hence the cast. Any answer counts as 200, and a
  // refusal gives its HTTP status; an error without a response fails the test.
  const status = await (client.sdk as any)
    [group!]()
    [name!](...values)
    .then(
      () => 200,
      (error: any) => error.response.status,
    );
  // Works in both directions: an operation listed in refused must fail with exactly that status,
  // and an unlisted one must succeed.
  expect(status).toBe(refused[operation] ?? 200);
});
