import { isSameId } from '@/backend/isSameId';
import type { PaymentChoice } from '@/backend/payments';
import { BALANCE, findChosen, isSelectedPaymentMethodCard } from '@/backend/payments/paymentRules';
import {
  BillingSettingsStrategyEnum,
  PaymentMethodTypeEnum,
  type Identifier,
  type PaymentMethodSchema,
  type PaymentsSettingsSchema,
} from '@/platform/backend-client';

/** What is to be paid. */
export interface Payable {
  /** The driver's next charge, one that is over, an RFID card or a car, a plan, or a guest's charge. */
  type: 'charge' | 'unpaid charge' | 'tag' | 'plan' | 'guest charge';
  /** Where he charges. Some methods pay only there. */
  evseId?: Identifier;
  /** Of the corporate method that pays at the EVSE unless the driver chooses another. */
  corporateId?: PaymentMethodSchema['id'] | null;
  /** The EVSE belongs to another operator than the driver's account. */
  isCrossOperator?: boolean;
  isFree?: boolean;
}

/** How the operator takes money. */
export interface Billing extends Partial<
  Pick<PaymentsSettingsSchema, 'paymentProcessor' | 'strategy' | 'doNotAllowPaymentMethod'>
> {
  isBalanceEnabled?: boolean | null;
  isSubscriptionsEnabled?: boolean | null;
}

export interface PaymentDecision {
  /** What pays. Absent where nothing does. */
  paying?: PaymentMethodSchema | typeof BALANCE;
  /** The methods that he may choose in its place. */
  offered: PaymentMethodSchema[];
  isBalanceOffered: boolean;
  /** A card that he adds now could pay. */
  areCardsTaken: boolean;
  /** Without something that pays he gets nothing. */
  isNeeded: boolean;
}

const { Subscription } = PaymentMethodTypeEnum;
const { MinimumBalance, NoRequirement } = BillingSettingsStrategyEnum;

/** Some operators take money for charging from the balance only, and from companies and plans. */
export const isBalanceOnly = ({ strategy, doNotAllowPaymentMethod }: Billing) =>
  strategy === MinimumBalance && !!doNotAllowPaymentMethod;

/**
 * The one answer to what pays: for whoever shows it, offers another choice, asks whether it will do, or sends
 * it. The driver's own choice comes first, then who pays without being asked, then the default method, then the
 * balance, then for a charge the only method that he has.
 */
export function decidePayment(
  payable: Payable,
  methods: PaymentMethodSchema[] | null | undefined,
  choice: PaymentChoice,
  billing: Billing,
): PaymentDecision {
  const isCharge = payable.type === 'charge';
  const isBalanceOffered = !!billing.isBalanceEnabled && isCharge && !payable.isCrossOperator;
  // An RFID card can't name the balance, which pays all the same where nothing else may.
  const isBalanceLeft =
    !!billing.isBalanceEnabled && (isCharge || (payable.type === 'tag' && isBalanceOnly(billing)));

  const usable = methods?.filter((method) => isUsable(method, payable, billing)) ?? [];
  const offered = usable.filter((candidate) => isOffered(candidate, payable));
  const method = findPaying(usable, payable, choice);
  const isBalance = isBalanceOffered && !!choice.isBalance;
  // Another operator knows no method but the default one.
  const only = isCharge && !payable.isCrossOperator && findOnly(offered.length ? offered : usable);
  return {
    paying: isBalance || (!method && isBalanceLeft) ? BALANCE : method || only || undefined,
    offered,
    isBalanceOffered,
    areCardsTaken: areCardsTaken(payable, billing),
    isNeeded: !payable.isFree && !(isCharge && billing.strategy === NoRequirement),
  };
}

function areCardsTaken({ type, isCrossOperator }: Payable, billing: Billing) {
  const isPaidElsewhere = type === 'charge' && isCrossOperator;
  const isForCharging = type !== 'plan' && type !== 'guest charge';
  const isRefused = isBalanceOnly(billing) && isForCharging && !isPaidElsewhere;
  return !!billing.paymentProcessor && !isRefused;
}

/** Companies and plans pay for charging only, and with their own operator. */
const isForCardsOnly = ({ type, isCrossOperator }: Payable) =>
  !!isCrossOperator || type === 'plan' || type === 'guest charge';

/** An expired method is one as well: the backend's refusal tells the driver what is wrong. */
function isUsable(method: PaymentMethodSchema, payable: Payable, billing: Billing) {
  const { type, evseId } = payable;
  const isCard = isSelectedPaymentMethodCard(method.type);
  if (isCard ? !areCardsTaken(payable, billing) : type === 'guest charge') return false;
  const isPlan = method.type === Subscription;
  if (isPlan && (type === 'plan' || !billing.isSubscriptionsEnabled)) return false;
  return isForCardsOnly(payable) || isMadeFor(method, evseId) !== false;
}

const isOffered = (method: PaymentMethodSchema, payable: Payable) =>
  isForCardsOnly(payable)
    ? isSelectedPaymentMethodCard(method.type)
    : isMadeFor(method, payable.evseId) || !method.hasExpired;

/** Some methods pay at certain charge points only, and there even after their time. */
function isMadeFor({ eligibleAssets }: PaymentMethodSchema, evseId?: Identifier) {
  if (!eligibleAssets || evseId === undefined) return undefined;
  return Object.values(eligibleAssets).some((id) => isSameId(id, evseId));
}

/** Where there is no choice, nobody has to choose. */
const findOnly = ([method, ...others]: PaymentMethodSchema[]) => !others.length && method;

function findPaying(usable: PaymentMethodSchema[], payable: Payable, choice: PaymentChoice) {
  const { type, isCrossOperator, corporateId } = payable;
  if (type === 'guest charge') return usable.at(-1);

  const chosen = findChosen(usable, choice.paymentId);
  const defaultMethod = usable.find((method) => method.default);
  // Of a driver's methods another operator learns only the default one.
  if (type === 'charge' && isCrossOperator) return defaultMethod;
  if (isForCardsOnly(payable)) return chosen ?? defaultMethod;
  const plan = usable.find((method) => method.type === Subscription);
  return chosen ?? findChosen(usable, corporateId) ?? plan ?? defaultMethod;
}
