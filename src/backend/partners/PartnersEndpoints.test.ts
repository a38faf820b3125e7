/** @jest-environment node */
import { startStore } from '@/core/start/startStore';

import { PaymentsEndpoints } from '../payments';
import { PartnersEndpoints } from './PartnersEndpoints';

const { acceptPartnerInvite, getPartners, updateProfilePartners } = PartnersEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;

let app: Awaited<ReturnType<typeof startStore>>;
beforeEach(async () => {
  app = await startStore();
  await app.signIn('partner');
  await app.store.dispatch(getPaymentMethods.initiate());
  app.takeAsked();
});
afterEach(() => app.stop());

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

test('a refused invitation changes nothing', async () => {
  await app.store.dispatch(acceptPartnerInvite.initiate({ code: 'unknown' }));
  await namesOfMethods();
  expect(app.takeAsked()).toEqual(['partners.createProfileAcceptInvite']);
});
