/*
 * Connects a driver to a partner, chosen by id or by invite code. Both ways look the partner up
 * with find, which throws a 404 before anything has changed, and then go through join.
 */
import type { Partner } from '../seeds/partners';
import { Failure } from '../world/Failure';
import { nextId } from '../world/nextId';
import type { Caller, Handlers } from './Handlers';

const join = ({ account }: Caller, { id, name, paysForCharging }: Partner) => {
  // The list is replaced, so a driver has one partner at a time.
  account.profile.partnerIds = [id];
  // The partner's payment method is recognised by its name, so joining again doesn't add a second
  // one.
  if (!paysForCharging || account.paymentMethods.some((method) => method.name === name)) return;
  account.paymentMethods.push({
    id: nextId(account.paymentMethods),
    type: 'corporate',
    name,
    default: false,
    hasExpired: false,
  });
};

const find = ({ world }: Caller, isWanted: (partner: Partner) => boolean) => {
  const partner = world.data.partners.find(isWanted);
  if (!partner) throw new Failure(404, { message: 'This partner is unknown.' });
  return partner;
};

export const partners: Handlers<'partners'> = {
  getPartners: ({ world }) => world.data.partners.map(({ id, name }) => ({ id, name })),

  replaceProfilePartners: (caller, { partnerId }) => {
    // The partner is looked up while the arguments are built, so join never runs for an unknown
    // id. Number allows for ids sent as text.
    join(
      caller,
      find(caller, ({ id }) => id === Number(partnerId)),
    );
    return {};
  },

  createProfileAcceptInvite: (caller, { code }) => {
    const partner = find(caller, ({ inviteCode }) => inviteCode === code);
    join(caller, partner);
    return {
      partnerName: partner.name,
      allowCorporate: partner.paysForCharging,
      allowPrivate: partner.hasPrivateChargers,
    };
  },
};
