import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseStatus,
  PAGE_SIZE,
  pagedList,
  putAnswer,
  replaceAnswer,
  showNews,
  toCacheResult,
  withOutcome,
  type CacheOperation,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import {
  UserSubscriptionStatusEnum,
  type ActivateSubscriptionPayloadSchema,
  type Coded,
  type Identifier,
  type PaymentProcessorTypeEnum,
  type PaymentTransactionSchema,
  type RequestError,
  type SubscriptionBillingHistoryPaginatedResponseSchema,
  type SubscriptionPlanSchema,
  type SubscriptionSessionHistoryItemSchema,
  type SubscriptionSettingsSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { PaymentProcessorService } from '../payments/PaymentProcessorService';
import { isAtBank, stopWaitingForBank, waitForBank } from '../payments/paymentsAtBank';
import { requiresSCA } from '../payments/paymentRules';
import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import type { BankPayment } from '../payments/paymentsSlice';
import { hasNewPayment, hasPlan, isCancelled, isPaid, isPlanActive } from './subscriptionRules';

export const SubscriptionsApiTag = {
  SubscriptionSettings: 'SubscriptionSettings',
  SubscriptionPlans: 'SubscriptionPlans',
  CanUseChargingAllowance: 'CanUseChargingAllowance',
  GetSubscriptionHistory: 'GetSubscriptionHistory',
  GetSubscriptionSessionHistory: 'GetSubscriptionSessionHistory',
} as const;

type Subscription = UserSubscriptionSchema | null;

/** Through whom the driver's bank can ask him for proof that he pays. */
interface Processor {
  processorType?: Coded<PaymentProcessorTypeEnum>;
}

interface DebtPayment extends Processor {
  paymentMethodId: number;
  /** What the driver hears if his bank decides only when he is elsewhere. */
  words: Words;
}

type Words = Pick<BankPayment, 'done' | 'failed'>;

export const SubscriptionsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SubscriptionsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Null without a subscription. */
      getSubscriptionSettings: build.query<Subscription, void>({
        queryFn: () =>
          toCacheResult(async () => {
            const subscription = await readSubscription();
            showNews(SUBSCRIPTION, { subscription });
            return subscription;
          }),
        providesTags: [SubscriptionsApiTag.SubscriptionSettings],
      }),

      getCanUseChargingAllowance: build.query<boolean, string>({
        queryFn: (evseId) =>
          toCacheResult(async () => {
            const answer = await mobileSDK
              .subscriptions()
              .getCanUseChargingAllowanceByEvseId(evseId);
            return answer.can_use;
          }),
        providesTags: [SubscriptionsApiTag.CanUseChargingAllowance],
      }),

      getSubscriptionPlans: build.query<SubscriptionPlanSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.subscriptions().getSubscriptionPlans()),
        providesTags: [SubscriptionsApiTag.SubscriptionPlans],
      }),

      getSubscriptionSessionHistory: build.query<SubscriptionSessionHistoryItemSchema[], void>({
        queryFn: () =>
          toCacheResult(() => mobileSDK.subscriptions().getSubscriptionSessionHistory()),
        providesTags: [SubscriptionsApiTag.GetSubscriptionSessionHistory],
      }),

      getBillingHistory: build.query<
        SubscriptionBillingHistoryPaginatedResponseSchema,
        number | void
      >({
        ...pagedList(
          (page) => mobileSDK.subscriptions().getSubscriptionBillingHistory(page, PAGE_SIZE),
          ({ id }) => id,
        ),
        providesTags: [SubscriptionsApiTag.GetSubscriptionHistory],
      }),

      activateSubscriptionPlan: build.mutation<
        Outcome,
        ActivateSubscriptionPayloadSchema & Processor
      >({
        queryFn: change(({ plan, paymentMethod }) => ({
          once: `activation of plan ${plan}`,
          async write() {
            await mobileSDK.subscriptions().createSubscriptionActivate({ plan, paymentMethod });
          },
          isDone: (told, earlier) =>
            isPlanActive(told, plan) || (hasPlan(told, plan) && hasNewPayment(told, earlier)),
        })),
        invalidatesTags: getChanged,
      }),

      /** For a payment that has failed before. */
      payForSubscription: build.mutation<Outcome, DebtPayment>({
        queryFn: change(({ paymentMethodId, processorType, words }, dispatch) => ({
          once: 'payment of the subscription',
          async write() {
            const { pendingTransaction: payment } = await mobileSDK
              .subscriptions()
              .createSubscriptionPay({ paymentMethodId });
            if (!payment) return undefined;
            // The phone may end the app while the driver is at his bank.
            dispatch(waitForFee(payment.id, words));
            try {
              await answerBank(payment, processorType);
            } catch (refusal) {
              dispatch(stopWaitingForBank({ transactionId: payment.id }));
              throw refusal;
            }
            return { atBank: payment.id };
          },
          isDone: isPaid,
        })),
        invalidatesTags: getChanged,
      }),

      cancelSubscriptionPlan: build.mutation<Outcome, Processor>({
        queryFn: change(() => ({
          once: 'cancellation of the subscription',
          async write() {
            await mobileSDK.subscriptions().updateSubscriptionCancel();
          },
          isDone: isCancelled,
        })),
        invalidatesTags: getChanged,
      }),

      cancelTransactionSCA: build.mutation<Outcome, { id: Identifier } & Processor>({
        queryFn: change(({ id }) => ({
          once: `cancellation of payment ${id}`,
          async write() {
            await mobileSDK.payment().updatePaymentTransactionCancelSca(id);
          },
          isDone: (told, earlier) => told?.pendingTransaction?.id !== id && !isPaid(told, earlier),
        })),
        invalidatesTags: getChanged,
      }),
    }),
  });

export const {
  useActivateSubscriptionPlanMutation,
  useCancelSubscriptionPlanMutation,
  useCancelTransactionSCAMutation,
  useGetBillingHistoryQuery,
  useGetCanUseChargingAllowanceQuery,
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSessionHistoryQuery,
  useGetSubscriptionSettingsQuery,
  usePayForSubscriptionMutation,
} = SubscriptionsEndpoints;

const { getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

/** What became of a change that nobody could tell of shows in any news of it. */
const SUBSCRIPTION = 'subscription';

const readSubscription = async () =>
  modifySubscriptionSettingsResponse(await mobileSDK.subscriptions().getSettingSubscriptions());

/** Whatever the backend says, a subscription waits while its payment waits for the user. */
const modifySubscriptionSettingsResponse = ({
  userSubscription,
}: SubscriptionSettingsSchema): Subscription =>
  userSubscription && requiresSCA(userSubscription.pendingTransaction)
    ? { ...userSubscription, status: UserSubscriptionStatusEnum.Pending }
    : (userSubscription ?? null);

/** How things stand after a change, where that could be read. */
interface Outcome {
  subscription?: Subscription;
  /** The payment for which the driver was at his bank. Whoever tells him of it ends the wait. */
  atBank?: Identifier;
}

interface Change {
  once: string;
  write: () => Promise<Outcome | void>;
  /** Whether what the backend tells afterwards shows that the change was made. */
  isDone: (told: Subscription | undefined, earlier: Subscription | undefined) => boolean;
}

/**
 * A change of the subscription. Where the bank asks for it, the driver proves that he pays, and then the
 * backend tells what has become of his wish. What it has accepted counts, also when that can't be read.
 */
function change<Wish extends Processor>(
  describe: (wish: Wish, dispatch: BaseQueryApi['dispatch']) => Change,
): CacheOperation<Wish, Outcome> {
  return withOutcome((wish, { dispatch, getState }) => {
    const { data: shown } = getSubscriptionSettings.select()(getState() as RootState);
    const { write, isDone, once } = describe(wish, dispatch);
    const read = async (): Promise<Outcome> => {
      const subscription = await readSubscription();
      dispatch(putAnswer(getSubscriptionSettings, undefined, subscription));
      return { subscription };
    };
    return {
      once,
      newsOf: SUBSCRIPTION,
      // Only payments are compared with it, and whoever asks for one has just read it.
      before: shown === undefined ? undefined : { subscription: shown },
      async write() {
        const { atBank } = (await write()) ?? {};
        return { atBank, ...(await read().catch(() => ({}))) };
      },
      async read(failure) {
        await answerBank(findQuestion(failure), wish.processorType);
        return read();
      },
      find: (outcome, before) => isDone(outcome.subscription, before?.subscription) && outcome,
    };
  });
}

/** An active plan is a payment method, and its allowance can be used at the charger. */
const whatPays = [PaymentApiTag.GetPayments, SubscriptionsApiTag.CanUseChargingAllowance];

function getChanged(outcome: Outcome | undefined): string[] {
  const isRead = outcome?.subscription !== undefined;
  return isRead ? whatPays : [...whatPays, SubscriptionsApiTag.SubscriptionSettings];
}

type Transaction = PaymentTransactionSchema | null | undefined;

const findQuestion = (failure: unknown) =>
  getResponseStatus(failure) === 428
    ? ((failure as RequestError).response?.data.scaPendingTransaction as Transaction)
    : undefined;

const answerBank = (transaction: Transaction, processorType: Processor['processorType']) =>
  PaymentProcessorService.handleSCATransaction(processorType, transaction?.scaMeta);

/** Tells the driver, wherever he is, how a payment for his plan went. */
export const waitForFee = (transactionId: Identifier, words: Words) =>
  waitForBank({
    transactionId,
    ...words,
    changes: [...whatPays, SubscriptionsApiTag.SubscriptionSettings],
  });

/** Gives whether he has heard of it by then. */
export const stopWaitingForFee =
  (transactionId: Identifier) => (dispatch: AppDispatch, getState: () => RootState) => {
    const hasHeard = !isAtBank(transactionId, getState());
    dispatch(stopWaitingForBank({ transactionId }));
    return hasHeard;
  };

/** Shows news of the subscription. */
export const showSubscription = (subscription: Subscription) => (dispatch: AppDispatch) => {
  showNews(SUBSCRIPTION, { subscription });
  dispatch(replaceAnswer(getSubscriptionSettings, undefined, subscription));
  dispatch(api.util.invalidateTags(whatPays));
};
