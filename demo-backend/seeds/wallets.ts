import type {
  BalanceHistorySchema,
  Identifier,
  PaymentTransactionSchema,
  TimeLimitedVoucherSchema,
  TopUpPackageSchema,
} from '@/platform/backend-client';

import { currencies } from './currencies';
import { inDays } from './inDays';

/** A top-up that the driver has to confirm to his bank. */
interface WaitingPayment extends PaymentTransactionSchema {
  topUpPackage: TopUpPackageSchema;
  /** Once paid, a low balance buys the package again. */
  isAutomatic: boolean;
  hasBeenRead?: boolean;
}

interface Wallet {
  /** Newest first. */
  operations: BalanceHistorySchema[];
  vouchers: TimeLimitedVoucherSchema[];
  /** The package that a low balance buys by itself. */
  automaticPackage?: Identifier;
  waitingPayments: WaitingPayment[];
  /** Payments for plans that his bank has decided on. */
  settledFees: PaymentTransactionSchema[];
  /** Cards that the driver has begun to add, with the digits that their numbers begin and end with. */
  cardSetUps: { id: string; number?: string }[];
}

const currency = currencies['1']!;

const topUp = (daysAgo: number, amount: number): BalanceHistorySchema => ({
  timestamp: inDays(-daysAgo),
  amount,
  currency,
  operationType: 'credit',
  note: 'Top up',
  receiptUrl: `{url}/documents/receipts/top-up-${daysAgo}.pdf?signature=demo`,
});

const charge = (daysAgo: number, amount: number, place: string): BalanceHistorySchema => ({
  timestamp: inDays(-daysAgo),
  amount,
  currency,
  operationType: 'debit',
  note: `Charging at ${place}`,
});

const voucher = (id: number, daysLeft: number, total: number, remaining: number) => ({
  id,
  totalAmount: total,
  remainingAmount: remaining,
  // Half a day more: the whole days are the same until the evening.
  expiryDate: inDays(daysLeft + Math.sign(daysLeft) / 2),
  currency,
});

export const createWallet = (wallet: Partial<Wallet> = {}): Wallet => ({
  operations: [],
  vouchers: [],
  waitingPayments: [],
  settledFees: [],
  cardSetUps: [],
  ...wallet,
});

/** By the key of the account. */
export const wallets: Record<string, Wallet> = {
  full: createWallet({
    operations: [topUp(3, 20), charge(8, 14.6, 'Harbour'), topUp(20, 10)],
    vouchers: [
      { title: 'Welcome to Veldhaven', ...voucher(1, 5, 25, 12.5) },
      voucher(2, 6, 10, 10),
      { title: 'Summer weeks', ...voucher(3, -3, 15, 3.2) },
      voucher(4, -6, 5, 0),
    ],
  }),
  auto: createWallet({ automaticPackage: 5, operations: [topUp(2, 12)] }),
  history: createWallet({
    operations: [
      {
        ...charge(1, -3.5, 'Station Square'),
        reason: 'The charger was blocked for 35 minutes after the car was full.',
      },
      {
        ...topUp(2, 5),
        note: 'Refund',
        receiptUrl: null,
        app_info: 'You were charged twice on Monday. We are sorry.',
      },
      ...Array.from({ length: 23 }, (_, index) =>
        index % 4 === 3
          ? topUp(index * 3 + 3, 20)
          : charge(index * 3 + 3, 4.25 + index / 4, index % 2 ? 'Harbour' : 'Town Hall'),
      ),
    ],
  }),
};
