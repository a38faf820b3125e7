import type {
  Coded,
  Identifier,
  OpaqueRecord,
  PaginatedResponseSchema,
  Sparse,
  ValueOf,
} from './common';
import type { PaymentMethodTypeEnum, PaymentTransactionSchema } from './payment';

export const SubscriptionTypeEnum = {
  PrePaid: 'pre-paid',
  PostPaid: 'post-paid',
} as const;
export type SubscriptionTypeEnum = ValueOf<typeof SubscriptionTypeEnum>;

export const UserSubscriptionStatusEnum = {
  Active: 'active',
  Expired: 'expired',
  Pending: 'pending',
  Cancelled: 'cancelled',
  Suspended: 'suspended',
} as const;
export type UserSubscriptionStatusEnum = ValueOf<typeof UserSubscriptionStatusEnum>;

export const AllowanceTypeEnum = {
  None: 'none',
  Separate: 'separate',
  Combined: 'combined',
} as const;
export type AllowanceTypeEnum = ValueOf<typeof AllowanceTypeEnum>;

export const PostPaidSessionsAccumulationEnum = {
  None: 'none',
  Personal: 'personal',
  PersonalCommercial: 'personal_commercial',
} as const;
export type PostPaidSessionsAccumulationEnum = ValueOf<typeof PostPaidSessionsAccumulationEnum>;

/** kWh. A combined allowance stands in `ac`. */
type Allowances = Sparse<{ ac: number; dc: number }>;

export type SubscriptionPlanSchema = {
  id: Identifier;
  name: string;
  description: string;
  type: Coded<SubscriptionTypeEnum>;
  price?: number | null;
  /** The currency of all amounts of the plan. */
  currencyId: Identifier;
  renewalCycle: Coded<'monthly' | 'annually'>;
  feePerEachPersonalChargePoint?: number | null;
  postPaidSessionsAccumulation?: Coded<PostPaidSessionsAccumulationEnum> | null;
  allowanceType: Coded<AllowanceTypeEnum>;
  allowances?: Allowances | null;
  /** Charging fees are billed when they reach it. */
  usageThreshold?: number | null;
};

export type UserSubscriptionSchema = {
  status: Coded<UserSubscriptionStatusEnum>;
  isCancelled: boolean;
  plan: SubscriptionPlanSchema;
  allowancesUsage?: Allowances | null;
  endDate?: string | null;
  fees: {
    totalAmount: SubscriptionFee;
    baseFeeAmount: SubscriptionFee;
    personalChargePointFeeAmount: SubscriptionFee;
    chargingFeeAmount: SubscriptionFee;
  };
  hasFailedPayment: boolean;
  pendingTransaction?: PaymentTransactionSchema | null;
};

type SubscriptionFee = { total: number; paid: number; due: number };

export type SubscriptionSettingsSchema = { userSubscription?: UserSubscriptionSchema };

export type ActivateSubscriptionPayloadSchema = { plan: Identifier; paymentMethod?: number };

export type SubscriptionBillingHistoryItemSchema = {
  id: Identifier;
  /** Shown as received. */
  creationDate: string;
  subscriptionPlanName: string;
  totalAmount: number;
  baseFeeAmount: number;
  chargingFeeAmount: number;
  currencyId: Identifier;
  /** Missing when no method was charged. */
  paymentMethodType?: Coded<PaymentMethodTypeEnum> | null;
  paymentMethodLast4?: string | null;
  receiptUrl?: string | null;
};

export type SubscriptionBillingHistoryPaginatedResponseSchema =
  PaginatedResponseSchema<SubscriptionBillingHistoryItemSchema>;
export type SubscriptionBillingHistoryResponseSchema = OpaqueRecord;

export type SubscriptionSessionHistoryItemSchema = {
  sessionId: Identifier;
  name: string;
  /** Shown as received. */
  startDate: string;
  totalAmount: number;
  /** Seconds */
  totalDuration: number;
  /** Wh */
  totalEnergy: number;
  currencyId: Identifier;
  isPaid: boolean;
};
