import type { ChosenMethod } from '@/core/navigation/AppScreenProps';
import {
  PaymentMethodTypeEnum,
  PaymentProcessorTypeEnum,
  type Identifier,
  type PaymentMethodSchema,
  type PaymentsSettingsSchema,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';

type MethodType = PaymentMethodSchema['type'] | null;
type ProcessorType = NonNullable<PaymentsSettingsSchema['paymentProcessor']>['type'];

/** Stands for the prepaid balance where the user chooses what pays. */
export const BALANCE = 'balance';

/** Their device kits add cards. All others have a web page for it. */
export const PaymentProcessorWithSdkEnum = {
  Stripe: PaymentProcessorTypeEnum.Stripe,
  Braintree: PaymentProcessorTypeEnum.Braintree,
} as const;

const NAMED = new Set<unknown>([
  PaymentMethodTypeEnum.Subscription,
  PaymentMethodTypeEnum.Unknown,
  PaymentMethodTypeEnum.Corporate,
]);
const areCards: Record<PaymentMethodTypeEnum | typeof BALANCE, boolean> = {
  visa: true,
  mastercard: true,
  maestro: true,
  paypal: true,
  unknown: true,
  subscription: false,
  corporate: false,
  [BALANCE]: false,
};
const WITH_KIT = new Set<unknown>(Object.values(PaymentProcessorWithSdkEnum));

export const formatPaymentMethodTitle = ({ type, name }: PaymentMethodSchema) =>
  NAMED.has(type) && name ? name : [type, name].filter(Boolean).join(' ');

export const setDefaultAmongPaymentMethods = (methods: PaymentMethodSchema[], id?: number) =>
  methods.map((method) => ({ ...method, default: method.id === id }));

/** Which card a choice has meant since the first list that had it: what is added later is another. */
const newCards = new WeakMap<object, PaymentMethodSchema['id']>();

/** The method that the user has chosen, if he still has it. */
export function findChosen(methods: PaymentMethodSchema[], chosen?: ChosenMethod | Identifier) {
  if (!chosen || typeof chosen !== 'object') return methods.find(({ id }) => isSameId(id, chosen));
  const known = newCards.get(chosen);
  if (known) return methods.find(({ id }) => id === known);
  // Another phone may have added one before.
  const card = methods.findLast(({ id }) => !chosen.notAmong.includes(id));
  if (card) newCards.set(chosen, card.id);
  return card;
}

/** Whether the user's bank wants him to authenticate the payment. */
export const requiresSCA = (transaction?: Partial<PaymentTransactionSchema> | null) =>
  Object.keys(transaction?.scaMeta ?? {}).length > 0;

/** Without a type that this version knows, it's taken for one. */
export const isSelectedPaymentMethodCard = (type?: MethodType) =>
  areCards[type as PaymentMethodTypeEnum] ?? true;

export const isSelectedPaymentMethodNonCard = (type?: MethodType) =>
  !isSelectedPaymentMethodCard(type);

/** The default card stays as long as there are others. */
export const isRemovable = (id: PaymentMethodSchema['id'], methods: PaymentMethodSchema[]) => {
  const cards = methods.filter(({ type }) => isSelectedPaymentMethodCard(type));
  const card = cards.find((candidate) => candidate.id === id);
  return !!card && (!card.default || cards.length === 1);
};

export const isPaymentProcessorWithSdk = (type?: ProcessorType | null) => WITH_KIT.has(type);
