import type { Handlers } from './Handlers';

export const partners: Handlers<'partners'> = {
  getPartners: () => [],
  replaceProfilePartners: () => ({}),
  createProfileAcceptInvite: () => ({
    partnerName: '',
    allowCorporate: false,
    allowPrivate: false,
  }),
};
