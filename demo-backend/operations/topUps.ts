import type { Handlers } from './Handlers';

export const topUps: Handlers<'topUps'> = {
  getTopUp: () => [],
  getTopUpStatus: () => ({ topUpEnabled: false, autoTopUpEnabled: false }),
  createTopUpPurchase: () => ({}),
  createTopUpAutoTopUp: () => ({}),
  deleteTopUpAutoTopUp: () => ({}),
};
