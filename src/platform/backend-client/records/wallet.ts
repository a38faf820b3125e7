import type {
  Coded,
  Identifier,
  NumberOrText,
  OpaqueRecord,
  PaginatedResponseSchema,
  ValueOf,
} from './common';
import type { CurrencySchema } from './currency';

export const OperationTypeEnum = {
  Credit: 'credit',
  Debit: 'debit',
} as const;
export type OperationTypeEnum = ValueOf<typeof OperationTypeEnum>;

export type BalanceHistorySchema = {
  timestamp: string;
  amount: number;
  currency: CurrencySchema;
  operationType: Coded<OperationTypeEnum>;
  note?: string | null;
  reason?: string | null;
  app_info?: string | null;
  receiptUrl?: string | null;
};

export type BalanceHistoryPaginatedResponseSchema = PaginatedResponseSchema<BalanceHistorySchema>;

export type TopUpPackageSchema = {
  id: Identifier;
  /** What the user pays. */
  price: number;
  /** What comes on top. */
  bonus?: number | null;
  currency: CurrencySchema;
};

export type TopUpStatusResponseSchema = {
  topUpEnabled: boolean;
  autoTopUpEnabled: boolean;
  autoTopUpPackage?: TopUpPackageSchema | null;
  /** The balance at which the package is bought, in its currency. */
  autoTopUpThreshHold?: NumberOrText | null;
};

export type TopUpPurchaseRequestSchema = { paymentMethodId: number; enableAutoTopUp: boolean };
export type AutoTopUpRequestSchema = OpaqueRecord;

export type UserVoucherListSchema = { timeLimited: TimeLimitedVoucherSchema[] };

export type TimeLimitedVoucherSchema = {
  id: Identifier;
  title?: string | null;
  totalAmount: number;
  remainingAmount: number;
  expiryDate: string;
  currency: CurrencySchema;
};
export type VoucherSchema = OpaqueRecord;
