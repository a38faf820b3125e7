/*
 * Gives each demo account that has a plan its subscription, bills and charges, one account for
 * each state a subscription can show. `subscribe` and `bill` derive a plain case from a plan, and
 * the entries spread their differences over it; `unpaid` supplies the fees of a plan that is still
 * owed. Dates count from the day the module loads. Amounts aren't added up by the code, so totals,
 * parts and sessions written by hand have to be kept in step.
 */
import type {
  PaymentTransactionSchema,
  SubscriptionBillingHistoryItemSchema,
  SubscriptionPlanSchema,
  SubscriptionSessionHistoryItemSchema,
  UserSubscriptionSchema,
} from '@/platform/backend-client';

import { inDays } from './inDays';
import { business, city, earlyBird, traveller } from './subscriptionPlans';

interface DriversSubscription {
  current: UserSubscriptionSchema;
  /** What he keeps unless he pays for the next plan. */
  earlier?: UserSubscriptionSchema;
  /** Newest first. */
  bills: SubscriptionBillingHistoryItemSchema[];
  /**
   * Filled only for "postpaid", whose plan bills charging afterwards.
   */
  sessions: SubscriptionSessionHistoryItemSchema[];
  /** What is due, while the bank wants to hear of the driver whether he pays it. */
  billToConfirm?: PaymentTransactionSchema;
}

/** As the app shows it. */
const day = (days: number) => inDays(days).slice(0, 10);

/**
 * Reckons what is paid from the total and what is due: `fee(43.75, 12.5)` has 31.25 paid. Rounding
 * to cents removes floating-point dust, as 0.3 - 0.1 would otherwise give 0.19999999999999998.
 * Each call returns a new object, which `markPaid` needs because it writes into it.
 */
const fee = (total = 0, due = 0) => ({ total, paid: Math.round((total - due) * 100) / 100, due });

/**
 * An active plan, paid in full, that ends in 30 days. `changes` replaces whole top-level keys:
 * whoever passes `fees` must give all four amounts, as `unpaid` does, since none is merged with
 * the defaults. A plan without a price counts as 0.
 */
export const subscribe = (
  plan: SubscriptionPlanSchema,
  changes: Partial<UserSubscriptionSchema> = {},
): UserSubscriptionSchema => ({
  status: 'active',
  isCancelled: false,
  plan,
  allowancesUsage: { ac: 0, dc: 0 },
  endDate: inDays(30),
  fees: {
    totalAmount: fee(plan.price ?? 0),
    baseFeeAmount: fee(plan.price ?? 0),
    personalChargePointFeeAmount: fee(),
    chargingFeeAmount: fee(),
  },
  hasFailedPayment: false,
  ...changes,
});

/**
 * Total and base fee are both the plan's price, so a bill with charging on it overrides them: bill
 * 121 has 15 + 12.25 = 27.25. Without a `url` the link keeps the text '{url}' at its start.
 */
export const bill = (
  id: number,
  creationDate: string,
  { name, price, currencyId }: SubscriptionPlanSchema,
  url = '{url}',
): SubscriptionBillingHistoryItemSchema => ({
  id,
  creationDate,
  subscriptionPlanName: name,
  totalAmount: price ?? 0,
  baseFeeAmount: price ?? 0,
  chargingFeeAmount: 0,
  currencyId,
  paymentMethodType: 'visa',
  paymentMethodLast4: '4242',
  receiptUrl: `${url}/documents/receipts/bill-${id}.pdf?signature=demo`,
});

/**
 * Takes the age as a positive number and negates it for `day`. The three charges of "postpaid" add
 * up to 12.5 + 7.25 + 5 = 24.75, the charging fee of its subscription, and the unpaid 12.5 is what
 * is due there.
 */
const charging = (sessionId: number, daysAgo: number, totalAmount: number, isPaid: boolean) => ({
  sessionId,
  name: isPaid ? 'Harbour' : 'Town Hall',
  startDate: day(-daysAgo),
  totalAmount,
  totalDuration: 5400,
  totalEnergy: 18_250,
  currencyId: 1,
  isPaid,
});

/** The fee of the plan is still due. */
export const unpaid = ({ price }: SubscriptionPlanSchema) => ({
  hasFailedPayment: true,
  fees: {
    totalAmount: fee(price ?? 0, price ?? 0),
    baseFeeAmount: fee(price ?? 0, price ?? 0),
    personalChargePointFeeAmount: fee(),
    chargingFeeAmount: fee(),
  },
});

/**
 * Writes into the given fees instead of returning new ones: a total of 19.9 with 19.9 due becomes
 * 19.9 paid and 0 due. The subscription's `status` and `hasFailedPayment` stay as they were.
 */
export const markPaid = (fees: UserSubscriptionSchema['fees']) =>
  Object.values(fees).forEach((each) => Object.assign(each, fee(each.total)));

/** By the key of the account. */
export const subscriptions: Record<string, DriversSubscription> = {
  prepaid: {
    current: subscribe(city, { allowancesUsage: { ac: 33.333, dc: 0 } }),
    bills: Array.from({ length: 12 }, (_, index) => bill(112 - index, day(-30 * index), city)),
    sessions: [],
  },
  postpaid: {
    current: subscribe(business, {
      fees: {
        totalAmount: fee(43.75, 12.5),
        baseFeeAmount: fee(15),
        personalChargePointFeeAmount: fee(4),
        chargingFeeAmount: fee(24.75, 12.5),
      },
    }),
    bills: [
      {
        ...bill(121, day(-12), business),
        totalAmount: 27.25,
        chargingFeeAmount: 12.25,
      },
      // Nobody was charged for it.
      {
        ...bill(120, day(-43), business),
        totalAmount: 0,
        baseFeeAmount: 0,
        paymentMethodType: null,
        receiptUrl: null,
      },
    ],
    sessions: [
      charging(203, 2, 12.5, false),
      charging(202, 6, 7.25, true),
      charging(201, 9, 5, true),
    ],
  },
  failed: {
    current: subscribe(city, { status: 'pending', ...unpaid(city) }),
    bills: [],
    sessions: [],
  },
  /** The bank waits for his answer. */
  unconfirmed: {
    current: subscribe(city, {
      status: 'pending',
      ...unpaid(city),
      pendingTransaction: {
        id: 'subscription-1',
        status: 'pending',
        scaMeta: { stripeClientSecret: '{url}/bank/subscription-1', paymentMethodToken: 'pm_card' },
        totalAmount: 19.9,
        currencyId: 1,
      },
    }),
    bills: [],
    sessions: [],
  },
  suspended: {
    current: subscribe(city, { status: 'suspended', ...unpaid(city) }),
    bills: [],
    sessions: [],
  },
  cancelled: {
    current: subscribe(city, { status: 'cancelled', isCancelled: true }),
    bills: [bill(131, day(-11), city)],
    sessions: [],
  },
  expired: {
    current: subscribe(city, { status: 'expired', endDate: inDays(-3) }),
    bills: [bill(151, day(-33), city)],
    sessions: [],
  },
  apart: {
    current: subscribe(traveller, { allowancesUsage: { ac: 87.456, dc: 412.5 } }),
    bills: [bill(161, day(-90), traveller)],
    sessions: [],
  },
  retired: { current: subscribe(earlyBird), bills: [bill(141, day(-4), earlyBird)], sessions: [] },
};
