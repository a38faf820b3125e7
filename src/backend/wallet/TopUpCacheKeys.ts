/** All that buy a package or wait for one share one purchase. */
export const TopUpCacheKeys = { TopUpPurchase: 'TopUpPurchase' } as const;
