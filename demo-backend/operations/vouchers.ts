import type { Handlers } from './Handlers';

export const vouchers: Handlers<'vouchers'> = {
  getProfileVouchers: () => ({ timeLimited: [] }),
};
