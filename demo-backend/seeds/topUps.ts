import type { TopUpPackageSchema } from '@/platform/backend-client';

import { currencies } from './currencies';

const topUpPackage = (id: number, price: number, bonus = 0): TopUpPackageSchema => ({
  id,
  price,
  bonus,
  currency: currencies['1']!,
});

export const topUps = {
  packages: [topUpPackage(1, 20), topUpPackage(2, 10), topUpPackage(5, 10, 2)],
  /** The balance at which an automatic top-up buys. */
  threshold: '10',
};
