import type {
  BillingSettingsStrategyEnum,
  Coded,
  PaymentMethodTypeEnum,
  PaymentProcessorTypeEnum,
  PaymentTransactionStatusEnum,
  ReceiptIssuePeriodEnum,
} from '../enumerations';
import type { Identifier, OpaqueRecord, Sparse } from './common';

export type PaymentMethodSchema = {
  id: number;
  type: Coded<PaymentMethodTypeEnum>;
  name: string;
  default: boolean;
  /** The method pays at the EVSEs of these ids only. Not always a list: read its values. */
  eligibleAssets?: string[] | Record<string, string> | null;
  hasExpired: boolean;
};
export type PaymentMethodStripeSchema = OpaqueRecord;

/** Sent back whole when the method is added. */
export type PaymentMethodIntentResponseSchema = Sparse<{
  /** For the payment processor's device kit. */
  client_secret: string;
  /** For the payment processor's web page. */
  redirectUrl: string;
  /** A page whose address begins with it means success. */
  successUrl: string;
  waitForSuccessUrl: boolean;
}>;
export type PaymentMethodIntentStripeResponseSchema = OpaqueRecord;
export type PaymentMethodIntentValinaResponseSchema = OpaqueRecord;

export type PaymentTransactionSchema = {
  id: Identifier;
  status: Coded<PaymentTransactionStatusEnum>;
  /** With any field in it, the user must authenticate the payment. */
  scaMeta?: Sparse<{ stripeClientSecret: string; paymentMethodToken: string }> | null;
  totalAmount: number;
  currencyId: Identifier;
};

export type PaymentsSettingsSchema = {
  paymentProcessor?: {
    type: Coded<PaymentProcessorTypeEnum>;
    publishableKey?: string | null;
  } | null;
  strategy: Coded<BillingSettingsStrategyEnum>;
  /** Counts with the strategy "minimum_balance" only. */
  doNotAllowPaymentMethod?: boolean | null;
  receiptIssuePeriod: Coded<ReceiptIssuePeriodEnum>;
};
export type BillingSettingsSchema = OpaqueRecord;
