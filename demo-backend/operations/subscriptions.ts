import type { SubscriptionPlanSchema } from '@/platform/backend-client';

import { bill, markPaid, subscribe, unpaid } from '../seeds/subscriptions';
import { Failure } from '../world/Failure';
import { askBank, hasConfirmed, paymentToConfirm } from '../world/bank';
import { nextId } from '../world/nextId';
import { pageOf } from '../world/pageOf';
import type { Caller, Handlers } from './Handlers';

/** What the driver has, once his bank has heard whether he pays. */
const findSubscription = (caller: Caller) => {
  const { world, accountKey } = caller;
  const found = world.data.subscriptions[accountKey];
  const { current, billToConfirm: lastBill } = found ?? {};
  const { pendingTransaction, plan } = current ?? {};
  const isFeePaid = pendingTransaction && hasConfirmed(world, pendingTransaction);
  if (isFeePaid) activate(caller, plan!);
  if (isFeePaid === false) Object.assign(pendingTransaction!, { status: 'failed', scaMeta: null });
  if (lastBill?.status === 'pending' && hasConfirmed(world, lastBill)) {
    lastBill.status = 'finalized';
    markPaid(current!.fees);
  }
  return world.data.subscriptions[accountKey];
};

const subscriptionOf = (caller: Caller) => {
  const subscription = findSubscription(caller);
  if (!subscription) throw new Failure(404, { message: 'You have no subscription.' });
  return subscription;
};

const tellChange = (caller: Caller) =>
  caller.live.tellUser(caller.accountKey, 'listenToSubscriptionUpdated', {
    updatedUserSubscription: caller.world.data.subscriptions[caller.accountKey]!.current,
  });

const describePayment = ({ world }: Caller, { currencyId }: SubscriptionPlanSchema, sum: number) =>
  paymentToConfirm(world, `subscription-${world.clock.now().getTime()}`, sum, currencyId);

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

/** The fee of a plan that the driver gets only once he has paid. */
const waitForFee = (caller: Caller, plan: SubscriptionPlanSchema) => {
  const { world, accountKey } = caller;
  const { bills = [], sessions = [] } = world.data.subscriptions[accountKey] ?? {};
  const pendingTransaction = describePayment(caller, plan, plan.price ?? 0);
  const current = subscribe(plan, { status: 'pending', ...unpaid(plan), pendingTransaction });
  world.data.subscriptions[accountKey] = { current, bills, sessions };
  listAmongMethods(caller);
  tellChange(caller);
  return pendingTransaction;
};

const refuse = () => new Failure(404, { message: 'Your bank refused the payment.' });

/** Who leaves a post-paid plan pays first what he has charged. */
const billWhatIsDue = (caller: Caller, methodId?: number) => {
  const subscription = findSubscription(caller);
  const { plan, fees } = subscription?.current ?? {};
  if (plan?.type !== 'post-paid' || !fees?.totalAmount.due) return;
  const answer = methodId ? askBank(caller.account, methodId) : 'refuses';
  if (answer === 'refuses') throw refuse();
  if (answer === 'wants proof') {
    subscription!.billToConfirm = describePayment(caller, plan, fees.totalAmount.due);
    throw new Failure(428, {
      message: 'Your bank wants you to confirm the payment.',
      scaPendingTransaction: subscription!.billToConfirm,
    });
  }
  markPaid(fees);
};

export const subscriptions: Handlers<'subscriptions'> = {
  getSettingSubscriptions: (caller) => {
    const subscription = findSubscription(caller);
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

    billWhatIsDue(caller, paymentMethod);
    const answer = askBank(account, paymentMethod);
    if (answer === 'refuses') throw refuse();
    // Who has just proved that he pays isn't asked again.
    const isProved = findSubscription(caller)?.billToConfirm?.status === 'finalized';
    const needsProof = answer === 'wants proof' && !isProved && plan.type === 'pre-paid';
    if (needsProof) waitForFee(caller, plan);
    else activate(caller, plan);
  },

  /** For a payment that has failed before. */
  createSubscriptionPay: (caller, { paymentMethodId }) => {
    const { plan, hasFailedPayment } = subscriptionOf(caller).current;
    if (!hasFailedPayment) throw new Failure(409, { message: 'This is paid.' });
    const answer = askBank(caller.account, paymentMethodId);
    if (answer === 'refuses') throw new Failure(402, { message: 'Your bank refused the payment.' });
    if (answer === 'wants proof') return { pendingTransaction: waitForFee(caller, plan) };
    activate(caller, plan);
    return { pendingTransaction: null };
  },

  updateSubscriptionCancel: (caller) => {
    const { current } = subscriptionOf(caller);
    billWhatIsDue(caller, caller.account.paymentMethods.find((method) => method.default)?.id);
    Object.assign(current, { status: 'cancelled', isCancelled: true });
    tellChange(caller);
  },
};
