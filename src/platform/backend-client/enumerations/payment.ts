/*
 * Lists the strings for payment methods, processors, transaction states, billing strategies and
 * receipt periods, each list as a value and a type of one name.
 */
import type { ValueOf } from './values';

/**
 * `Unknown` is an ordinary entry: nothing here turns an unlisted method into it.
 */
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
/**
 * Both names lead to one object, so an entry added above shows up under either.
 */
export { PaymentMethodTypeEnum as PaymentTypeEnum };

/**
 * These values keep their capitals, unlike the other lists here, so 'stripe' doesn't match
 * `Stripe`.
 */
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

/**
 * `NoRequirement` is a strategy of its own, distinct from a missing value.
 */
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
