export interface Voucher {
  amount: number;
  /** Its money doesn't go to the balance, but is lost when it isn't used by then. */
  daysToUse?: number;
  isRedeemed?: boolean;
}

/** By the code that a driver types or opens by a link. */
export const vouchers: Record<string, Voucher> = {
  GIFT10: { amount: 10 },
  GIFT20: { amount: 20, daysToUse: 30 },
  GIFT5: { amount: 5, isRedeemed: true },
};
