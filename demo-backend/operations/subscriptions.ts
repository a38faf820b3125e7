/*
 * Sells charging plans and keeps each driver's single record in world.data.subscriptions: the
 * current plan, the `earlier` one to go back to, bills and sessions. The bank accepts, refuses or
 * wants proof. While it wants proof, the payment waits in the record until settleFee hears the
 * outcome or callOffFee drops it. Switching plans also changes the payment methods on the account,
 * after which tellChange informs the app.
 */
import type { Identifier, SubscriptionPlanSchema } from '@/platform/backend-client';

import { bill, markPaid, subscribe, unpaid } from '../seeds/subscriptions';
import type { Demo } from '../server/Demo';
import { Failure } from '../world/Failure';
import { askBank, paymentToConfirm, settle } from '../world/bank';
import { nextId } from '../world/nextId';
import { pageOf } from '../world/pageOf';
import { walletOf } from '../world/wallets';
import type { Caller, Handlers } from './Handlers';

/** Whose subscription it is. */
type Driver = Pick<Caller, 'world' | 'live' | 'account' | 'accountKey'>;

const findSubscription = ({ world, accountKey }: Driver) => world.data.subscriptions[accountKey];

/**
 * For callers that can't go on without a record; findSubscription leaves that case to them.
 */
const subscriptionOf = (driver: Driver) => {
  const subscription = findSubscription(driver);
  if (!subscription) throw new Failure(404, { message: 'You have no subscription.' });
  return subscription;
};

/**
 * Reads the record anew, so it has to be called after the record was written.
 */
const tellChange = (driver: Driver) =>
  driver.live.tellUser(driver.accountKey, 'listenToSubscriptionUpdated', {
    updatedUserSubscription: subscriptionOf(driver).current,
  });

/**
 * The id carries the time of the world's clock, and settleFee later recognises the payment by it.
 */
const describePayment = ({ world }: Driver, { currencyId }: SubscriptionPlanSchema, sum: number) =>
  paymentToConfirm(world, `subscription-${world.clock.now().getTime()}`, sum, currencyId);

/** An active plan pays for charging: it stands among the payment methods. */
const listAmongMethods = ({ account }: Driver, name?: string) => {
  // Any plan listed before is taken out first, so there is never more than one. Without a name it
  // stays at that.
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

const activate = (driver: Driver, plan: SubscriptionPlanSchema) => {
  const { world, accountKey } = driver;
  // The record is replaced as a whole: bills and sessions are carried over by hand, while
  // `earlier` and `billToConfirm` end here.
  const { bills = [], sessions = [] } = findSubscription(driver) ?? {};
  const now = world.clock.now();
  const newest = bill(now.getTime(), now.toISOString().slice(0, 10), plan, world.url);
  world.data.subscriptions[accountKey] = {
    current: subscribe(plan),
    bills: plan.price ? [newest, ...bills] : bills,
    sessions,
  };
  listAmongMethods(driver, plan.name);
  tellChange(driver);
};

/** The fee of a plan that the driver gets only once he has paid. */
const waitForFee = (driver: Driver, plan: SubscriptionPlanSchema) => {
  // Read before the record is replaced, because it supplies the plan to go back to. A pending plan
  // never becomes that: from active A to pending B and then to pending C, `earlier` stays A.
  const last = findSubscription(driver);
  const pendingTransaction = describePayment(driver, plan, plan.price ?? 0);
  const current = subscribe(plan, { status: 'pending', ...unpaid(plan), pendingTransaction });
  driver.world.data.subscriptions[driver.accountKey] = {
    current,
    earlier: last?.current.status === 'pending' ? last.earlier : last?.current,
    bills: last?.bills ?? [],
    sessions: last?.sessions ?? [],
  };
  // Called without a name: as long as the fee is open, no plan may pay for charging.
  listAmongMethods(driver);
  tellChange(driver);
  return pendingTransaction;
};

/** Nobody pays for the next plan. Tells whether there is one to go back to. */
const keepEarlierPlan = (driver: Driver) => {
  const subscription = subscriptionOf(driver);
  const { earlier } = subscription;
  // False means a first plan; the caller then decides what becomes of it.
  if (!earlier) return false;
  // The same record is changed, so bills and sessions stay as they are.
  Object.assign(subscription, { current: earlier, earlier: undefined });
  // A cancelled plan comes back too, but doesn't return to the payment methods.
  if (earlier.status === 'active') listAmongMethods(driver, earlier.plan.name);
  tellChange(driver);
  return true;
};

/** The driver's bank has heard whether he pays. */
export const settleFee = ({ world, live }: Demo, paid: Identifier, answer: string) => {
  const { accounts, subscriptions: all } = world.data;
  // The bank names only the payment, not the driver, so all subscriptions are searched for it.
  for (const [accountKey, { current, billToConfirm }] of Object.entries(all)) {
    const driver = { world, live, accountKey, account: accounts[accountKey]! };
    const { pendingTransaction: fee, plan, fees } = current;
    // Three outcomes: true is paid, false is refused, and undefined means that nothing was decided
    // about this fee.
    const isFeePaid = fee?.id === paid ? settle(fee, answer) : undefined;
    // The next steps drop the fee from the current plan; from this list findFee can still return
    // it.
    if (isFeePaid !== undefined) walletOf(world, accountKey).settledFees.push(fee!);
    if (isFeePaid) activate(driver, plan);
    // Who only looks away from his first plan can still pay for it; who switches keeps what he has.
    const isCalledOff = fee?.id === paid && answer === 'cancel';
    // The order matters: keepEarlierPlan changes the record, and && lets it run only after a
    // refusal or a cancel.
    const isBack = (isFeePaid === false || isCalledOff) && keepEarlierPlan(driver);
    if (isFeePaid === false && !isBack) {
      // A refused first plan has nothing to go back to. It stays, but leaves the driver nothing to
      // confirm.
      fee!.scaMeta = null;
      tellChange(driver);
    }
    // What is due for a post-paid plan is settled apart from any fee. Only a paid bill changes the
    // fees.
    if (billToConfirm?.id === paid && settle(billToConfirm, answer)) {
      markPaid(fees);
      tellChange(driver);
    }
  }
};

/** A payment for a plan, also once his bank has decided. */
export const findFee = (driver: Driver, wanted: Identifier) =>
  [
    findSubscription(driver)?.current.pendingTransaction,
    ...walletOf(driver.world, driver.accountKey).settledFees,
  ].find((fee) => fee && String(fee.id) === String(wanted));

/** The driver doesn't want to pay the fee that his bank asks about. */
export const callOffFee = (driver: Driver) => {
  // With an earlier plan the driver is back on it and all is done. What follows concerns a first
  // plan only.
  if (keepEarlierPlan(driver)) return;
  const { current } = subscriptionOf(driver);
  // A plan whose fee nobody pays has never begun.
  if (current.hasFailedPayment) delete driver.world.data.subscriptions[driver.accountKey];
  else current.pendingTransaction = null;
};

/**
 * Returns the Failure rather than throwing it, so that `throw` stands at the call and TypeScript
 * knows that the code ends there.
 */
const refuse = () => new Failure(404, { message: 'Your bank refused the payment.' });

/** Who leaves a post-paid plan pays first what he has charged. */
const billWhatIsDue = (caller: Caller, methodId?: number) => {
  const subscription = findSubscription(caller);
  const { plan, fees } = subscription?.current ?? {};
  // A driver without a subscription, with another type of plan or with nothing due passes without
  // a question to the bank.
  if (plan?.type !== 'post-paid' || !fees?.totalAmount.due) return;
  // No method counts as a refusal: who owes something can't leave without a way to pay.
  const answer = methodId ? askBank(caller.account, methodId) : 'refuses';
  if (answer === 'refuses') throw refuse();
  if (answer === 'wants proof') {
    // Stored before the throw, because settleFee finds the payment here once the bank has heard
    // the driver.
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

  getCanUseChargingAllowanceByEvseId: (caller) => {
    const { status, plan } = findSubscription(caller)?.current ?? {};
    // A cancelled or pending plan fails the first test, so its allowance can't be used.
    return { can_use: status === 'active' && plan?.allowanceType !== 'none' };
  },

  getSubscriptionPlans: ({ world }) => world.data.subscriptionPlans,
  getSubscriptionSessionHistory: (caller) => findSubscription(caller)?.sessions ?? [],
  getSubscriptionBillingHistory: (caller, page, limit) =>
    pageOf(findSubscription(caller)?.bills ?? [], page, limit),

  createSubscriptionActivate: (caller, { plan: planId, paymentMethod }) => {
    const { world, account } = caller;
    const plan = world.data.subscriptionPlans.find(({ id }) => String(id) === String(planId));
    if (!plan) throw new Failure(404, { message: 'This plan is no longer on offer.' });
    if (!paymentMethod) throw new Failure(412, { message: 'Please add a payment method.' });

    // A Failure in here stops the switch before the bank is asked about the new plan, and the
    // current one stays.
    billWhatIsDue(caller, paymentMethod);
    const answer = askBank(account, paymentMethod);
    if (answer === 'refuses') throw refuse();
    // Who has just proved that he pays isn't asked again.
    const isProved = findSubscription(caller)?.billToConfirm?.status === 'finalized';
    // Only a pre-paid plan has a fee to wait for. A post-paid one starts at once, even if the bank
    // would want proof.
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
    // Opens a new payment for the same plan. The app gets it in the answer here, whereas
    // createSubscriptionActivate leaves that to tellChange.
    if (answer === 'wants proof') return { pendingTransaction: waitForFee(caller, plan) };
    activate(caller, plan);
    return { pendingTransaction: null };
  },

  updateSubscriptionCancel: (caller) => {
    const { current } = subscriptionOf(caller);
    // The default method pays what is due. If that fails, the lines below aren't reached and the
    // plan goes on.
    billWhatIsDue(caller, caller.account.paymentMethods.find((method) => method.default)?.id);
    Object.assign(current, { status: 'cancelled', isCancelled: true });
    tellChange(caller);
  },
};
