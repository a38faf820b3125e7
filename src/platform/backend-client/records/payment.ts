import type { Coded, Identifier, OpaqueRecord, Sparse, ValueOf } from './common';

export const PaymentMethodTypeEnum = {
  Visa: 'visa',
  Mastercard: 'mastercard',
  Paypal: 'paypal',
  Maestro: 'maestro',
  Corporate: 'corporate',
  Subscription: 'subscription',
  Unknown: 'unknown',
} as const;
export type PaymentMethodTypeEnum = ValueOf<typeof PaymentMethodTypeEnum>;
export { PaymentMethodTypeEnum as PaymentTypeEnum };

export const PaymentProcessorTypeEnum = {
  Asseco: 'Asseco',
  Bankart: 'Bankart',
  Braintree: 'Braintree',
  Ecpay: 'Ecpay',
  EpayNc: 'EpayNc',
  Fibank: 'Fibank',
  MobilExpress: 'MobilExpress',
  NestPay: 'NestPay',
  Payhub: 'Payhub',
  PayMe: 'PayMe',
  PayMob: 'PayMob',
  QorPay: 'QorPay',
  Raiffeisenbank: 'Raiffeisenbank',
  Rapyd: 'Rapyd',
  Stripe: 'Stripe',
  Transbank: 'Transbank',
  Worldline: 'Worldline',
  BankOfGeorgia: 'BankOfGeorgia',
} as const;
export type PaymentProcessorTypeEnum = ValueOf<typeof PaymentProcessorTypeEnum>;

export const PaymentTransactionStatusEnum = {
  Pending: 'pending',
  Finalized: 'finalized',
  Failed: 'failed',
  Reversed: 'reversed',
  Refunded: 'refunded',
  Authorized: 'authorized',
} as const;
export type PaymentTransactionStatusEnum = ValueOf<typeof PaymentTransactionStatusEnum>;

export const BillingSettingsStrategyEnum = {
  BillAfterSession: 'bill_after_session',
  AuthorizeBeforeSession: 'authorize_before_session',
  MinimumBalance: 'minimum_balance',
  NoRequirement: 'no_requirement',
} as const;
export type BillingSettingsStrategyEnum = ValueOf<typeof BillingSettingsStrategyEnum>;

export const ReceiptIssuePeriodEnum = {
  Never: 'never',
  Monthly: 'monthly',
  Each: 'each',
} as const;
export type ReceiptIssuePeriodEnum = ValueOf<typeof ReceiptIssuePeriodEnum>;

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
