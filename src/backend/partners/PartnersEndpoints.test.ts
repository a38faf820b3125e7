/** @jest-environment node */
import { mobileSDK } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';

import { PaymentsEndpoints } from '../payments';
import { ProfileEndpoints } from '../profile';
import { PartnersEndpoints } from './PartnersEndpoints';

const { acceptPartnerInvite, getPartners, updateProfilePartners } = PartnersEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;

const app = startStoreForEach();
beforeEach(async () => {
  await app.signIn('partner');
  await app.store.dispatch(getPaymentMethods.initiate());
  app.takeAsked();
});

async function namesOfMethods() {
  await app.settled();
  return getPaymentMethods
    .select()(app.store.getState())
    .data!.map(({ name }) => name);
}

test('a partner that was chosen or has invited the driver pays for his charging', async () => {
  const { dispatch } = app.store;
  const { data: partners } = await dispatch(getPartners.initiate());
  const { id: partnerId, name } = partners!.at(-1)!;
  await dispatch(updateProfilePartners.initiate({ partnerId }));
  expect(await namesOfMethods()).toEqual(['**** 4242', name]);

  const { data: invite } = await dispatch(acceptPartnerInvite.initiate({ code: 'WORKS' }));
  expect(invite).toEqual({
    partnerName: 'Veldhaven Works',
    allowCorporate: true,
    allowPrivate: true,
  });
  expect(await namesOfMethods()).toEqual(['**** 4242', name, 'Veldhaven Works']);
});

test.each([{ drop: true }, { status: 504 }])(
  'an invitation was accepted, though its answer is %j: no press calls it invalid',
  async (answer) => {
    const { dispatch } = app.store;
    await dispatch(getProfile.initiate());
    app.control.answers({
      operation: 'partners.createProfileAcceptInvite',
      answers: [{ carriedOut: true, ...answer }, { status: 404 }],
    });
    app.control.answers({ operation: 'profile.getProfile', answers: [{ status: 503 }] });
    const accept = acceptPartnerInvite.initiate({ code: 'WORKS' });
    expect((await dispatch(accept)).error).toBeDefined();
    // The profile that is shown by now knows of it.
    await app.settled();
    expect((await dispatch(accept)).data?.partnerName).toBe('Veldhaven Works');
  },
);

test('a refused invitation changes nothing, also for whom another partner has just joined', async () => {
  const { dispatch } = app.store;
  await dispatch(getProfile.initiate());
  // On another phone.
  await mobileSDK.partners().createProfileAcceptInvite({ code: 'WORKS' });
  expect((await dispatch(acceptPartnerInvite.initiate({ code: 'unknown' }))).data).toBeUndefined();
  await dispatch(acceptPartnerInvite.initiate({ code: 'WORKS' }));
  const names = await namesOfMethods();
  expect((await dispatch(acceptPartnerInvite.initiate({ code: 'unknown' }))).data).toBeUndefined();
  expect(await namesOfMethods()).toEqual(names);
});
