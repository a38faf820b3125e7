import { BALANCE, type PaymentChoice } from '@/backend/payments';
import { PaymentMethodTypeEnum, type PaymentMethodSchema } from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';

type PaymentMethods = PaymentMethodSchema[] | null | undefined;

/** What pays. All three are absent when nothing can; the balance has no id. */
export interface SessionMethod {
  paymentId?: PaymentMethodSchema['id'];
  paymentType?: PaymentMethodSchema['type'] | typeof BALANCE;
  paymentMethodTitle?: string;
}

/** The driver's own choice comes first, then who pays without being asked, then the default. */
export function getSessionMethod(
  methods: PaymentMethods,
  storedChoice: PaymentChoice,
  formattedBalance: string,
  isBalanceEnabled: boolean | null | undefined,
  skipBalance = false,
  corporateId?: PaymentMethodSchema['id'] | null,
): SessionMethod {
  const isBalanceWanted = !!storedChoice.isBalance || !methods?.length;
  if (isBalanceEnabled && isBalanceWanted && formattedBalance && !skipBalance) {
    return { paymentType: BALANCE, paymentMethodTitle: formattedBalance };
  }
  return toSessionMethod(
    methods?.find(({ id }) => id === storedChoice.paymentId) ??
      methods?.find(({ id }) => id === corporateId) ??
      methods?.find(({ type }) => type === PaymentMethodTypeEnum.Subscription) ??
      findDefault(methods),
  );
}

/** At another operator's charger only the default method pays or, without one, the balance. */
export function getCrossOperatorSessionMethod(
  methods: PaymentMethods,
  formattedBalance: string,
  isBalanceEnabled: boolean | null | undefined,
  skipBalance = false,
) {
  const method = findDefault(methods);
  if (method) return toSessionMethod(method);
  return getSessionMethod([], { isBalance: true }, formattedBalance, isBalanceEnabled, skipBalance);
}

const findDefault = (methods: PaymentMethods) => methods?.find((method) => method.default);

const toSessionMethod = (method?: PaymentMethodSchema): SessionMethod =>
  method
    ? {
        paymentId: method.id,
        paymentType: method.type,
        paymentMethodTitle: holdCardNumber(method.name),
      }
    : {};
