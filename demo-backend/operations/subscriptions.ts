import type { SubscriptionPlanSchema } from '@/platform/backend-client';

import { bill, subscribe } from '../seeds/subscriptions';
import { Failure } from '../world/Failure';
import { askBank, paymentToConfirm } from '../world/bank';
import { nextId } from '../world/nextId';
import { pageOf } from '../world/pageOf';
import type { Caller, Handlers } from './Handlers';

const subscriptionOf = ({ world, accountKey }: Caller) => {
  const subscription = world.data.subscriptions[accountKey];
  if (!subscription) throw new Failure(404, { message: 'You have no subscription.' });
  return subscription;
};

const tellChange = (caller: Caller) =>
  caller.live.tellUser(caller.accountKey, 'listenToSubscriptionUpdated', {
    updatedUserSubscription: subscriptionOf(caller).current,
  });

const describePayment = ({ world }: Caller, { price, currencyId }: SubscriptionPlanSchema) =>
  paymentToConfirm(world, `subscription-${world.clock.now().getTime()}`, price ?? 0, currencyId);

/** An active plan pays for charging: it stands among the payment methods. */
const listAmongMethods = ({ account }: Caller, name?: string) => {
  const others = account.paymentMethods.filter(({ type }) => type !== 'subscription');
  const plan = {
    id: nextId(others),
    type: 'subscription',
    name: name!,
    default: false,
    hasExpired: false,
  };
  account.paymentMethods = name ? [...others, plan] : others;
};

const activate = (caller: Caller, plan: SubscriptionPlanSchema) => {
  const { world, accountKey } = caller;
  const { bills = [], sessions = [] } = world.data.subscriptions[accountKey] ?? {};
  const now = world.clock.now();
  const newest = bill(now.getTime(), now.toISOString().slice(0, 10), plan, world.url);
  world.data.subscriptions[accountKey] = {
    current: subscribe(plan),
    bills: plan.price ? [newest, ...bills] : bills,
    sessions,
  };
  listAmongMethods(caller, plan.name);
  tellChange(caller);
};

export const subscriptions: Handlers<'subscriptions'> = {
  getSettingSubscriptions: ({ world, accountKey }) => {
    const subscription = world.data.subscriptions[accountKey];
    // An empty record, as some backends write it.
    return subscription ? { userSubscription: subscription.current } : ([] as object);
  },

  getCanUseChargingAllowanceByEvseId: ({ world, accountKey }) => {
    const { status, plan } = world.data.subscriptions[accountKey]?.current ?? {};
    return { can_use: status === 'active' && plan?.allowanceType !== 'none' };
  },

  getSubscriptionPlans: ({ world }) => world.data.subscriptionPlans,
  getSubscriptionSessionHistory: ({ world, accountKey }) =>
    world.data.subscriptions[accountKey]?.sessions ?? [],
  getSubscriptionBillingHistory: ({ world, accountKey }, page, limit) =>
    pageOf(world.data.subscriptions[accountKey]?.bills ?? [], page, limit),

  createSubscriptionActivate: (caller, { plan: planId, paymentMethod }) => {
    const { world, account } = caller;
    const plan = world.data.subscriptionPlans.find(({ id }) => String(id) === String(planId));
    if (!plan) throw new Failure(404, { message: 'This plan is no longer on offer.' });
    if (!paymentMethod) throw new Failure(412, { message: 'Please add a payment method.' });

    const answer = askBank(account, paymentMethod);
    if (answer === 'refuses') throw new Failure(404, { message: 'Your bank refused the payment.' });
    if (answer === 'wants proof') {
      throw new Failure(428, {
        message: 'Your bank wants you to confirm the payment.',
        scaPendingTransaction: describePayment(caller, plan),
      });
    }
    activate(caller, plan);
  },

  /** For a payment that has failed before. */
  createSubscriptionPay: (caller, { paymentMethodId }) => {
    const { plan } = subscriptionOf(caller).current;
    const answer = askBank(caller.account, paymentMethodId);
    if (answer === 'refuses') throw new Failure(402, { message: 'Your bank refused the payment.' });
    // The bank has heard of the driver by the time that the app asks again.
    activate(caller, plan);
    return {
      pendingTransaction: answer === 'wants proof' ? describePayment(caller, plan) : null,
    };
  },

  updateSubscriptionCancel: (caller) => {
    Object.assign(subscriptionOf(caller).current, { status: 'cancelled', isCancelled: true });
    tellChange(caller);
  },
};
