import {
  PaymentMethodTypeEnum,
  PaymentProcessorTypeEnum,
  type PaymentMethodSchema,
  type PaymentsSettingsSchema,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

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
const NON_CARDS = new Set<unknown>([
  PaymentMethodTypeEnum.Subscription,
  PaymentMethodTypeEnum.Corporate,
  BALANCE,
]);
const WITH_KIT = new Set<unknown>(Object.values(PaymentProcessorWithSdkEnum));

export const formatPaymentMethodTitle = ({ type, name }: PaymentMethodSchema) =>
  NAMED.has(type) ? name : `${type} ${name}`;

export const setDefaultAmongPaymentMethods = (methods: PaymentMethodSchema[], id?: number) =>
  methods.map((method) => ({ ...method, default: method.id === id }));

/** Whether the user's bank wants him to authenticate the payment. */
export const requiresSCA = (transaction?: Partial<PaymentTransactionSchema> | null) =>
  Object.keys(transaction?.scaMeta ?? {}).length > 0;

export const isSelectedPaymentMethodNonCard = (type?: MethodType) => NON_CARDS.has(type);

/** Without a type it's taken for a card. */
export const isSelectedPaymentMethodCard = (type?: MethodType) =>
  !isSelectedPaymentMethodNonCard(type);

/** The default card stays as long as there are others. */
export const isRemovable = (id: PaymentMethodSchema['id'], methods: PaymentMethodSchema[]) => {
  const cards = methods.filter(({ type }) => isSelectedPaymentMethodCard(type));
  const card = cards.find((candidate) => candidate.id === id);
  return !!card && (!card.default || cards.length === 1);
};

export const isPaymentProcessorWithSdk = (type?: ProcessorType | null) => WITH_KIT.has(type);
