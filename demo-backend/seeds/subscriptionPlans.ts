/*
 * Defines five plans, of which four are on offer. Those that `subscriptions.ts` needs are exported
 * one by one, and it keeps the plan objects themselves, so a changed price reaches the fees and
 * bills made from it.
 */
import type { SubscriptionPlanSchema } from '@/platform/backend-client';

/**
 * Without `currencyId`, so that the type checker stops a plan from naming its own currency.
 */
type Plan = Omit<SubscriptionPlanSchema, 'currencyId'>;

const plan = (fields: Plan): SubscriptionPlanSchema => ({ currencyId: 1, ...fields });

export const city = plan({
  id: 1,
  name: 'City',
  description: 'A hundred kilowatt-hours a month at all our chargers.',
  type: 'pre-paid',
  price: 19.9,
  renewalCycle: 'monthly',
  allowanceType: 'combined',
  allowances: { ac: 100 },
});

/**
 * The base price and the fee per charge point add up: with one point it is 15 + 4 = 19 before any
 * charging.
 */
export const business = plan({
  id: 2,
  name: 'Business',
  description: 'All your charging on one bill, at home and on the road.',
  type: 'post-paid',
  price: 15,
  renewalCycle: 'monthly',
  feePerEachPersonalChargePoint: 4,
  postPaidSessionsAccumulation: 'personal_commercial',
  allowanceType: 'none',
  usageThreshold: 50,
});

const home = plan({
  id: 3,
  name: 'Home',
  description: 'No base price: you pay for what you charge at home.',
  type: 'post-paid',
  price: 0,
  renewalCycle: 'monthly',
  postPaidSessionsAccumulation: 'personal',
  allowanceType: 'none',
  usageThreshold: 0,
});

/**
 * 'separate' allowances count AC and DC apart; the 'combined' plans give a single number under
 * `ac`.
 */
export const traveller = plan({
  id: 4,
  name: 'Traveller',
  description: 'For long roads: a year of charging, fast and slow.',
  type: 'pre-paid',
  price: 290,
  renewalCycle: 'annually',
  allowanceType: 'separate',
  allowances: { ac: 600, dc: 400 },
});

/** No longer on offer: who has it keeps it. */
export const earlyBird = plan({
  id: 9,
  name: 'Early Bird',
  description: 'Our thanks to the first drivers of Veldhaven.',
  type: 'pre-paid',
  price: 9.9,
  renewalCycle: 'monthly',
  allowanceType: 'combined',
  allowances: { ac: 100 },
});

/**
 * `earlyBird` is left out, which is what takes it off the offer.
 */
export const subscriptionPlans = [city, business, home, traveller];
