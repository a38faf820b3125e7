/*
 * Reads and changes a driver's top-ups: buying a package, having a low balance buy one, and the
 * bank's authentication of such a payment. Plain requests go through `toCacheResult`. Writes whose
 * answer may get lost go through `withOutcome`, which gets a `write`, a `read` and a `find` that
 * recognises the effect of the write in what was read. A purchase is recognised by its sum among
 * the credits of the history, an automatic top-up by the package in the status. The sum comes from
 * the cached package list, so the packages have to be read before a purchase can be recognised or
 * kept.
 */
import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  afterSuccess,
  api,
  insist,
  isOutcomeUnknown,
  nobodyKnows,
  readAnew,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { watchLogin } from '@/core/authentication/ofLogin';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import type {
  Identifier,
  PaymentTransactionSchema,
  TopUpPackageSchema,
  TopUpPurchaseRequestSchema,
  TopUpStatusResponseSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import type { BankPayment } from '../payments/paymentsSlice';
import { ProfileApiTag, selectProfile } from '../profile/ProfileEndpoints';
import { GIFTS, readCredits, type Credit } from './HistoryEndpoints';
import {
  doubtPurchase,
  findCredit,
  isPurchaseInDoubt,
  forgetPurchase,
  keepPurchase,
} from './openPurchase';

/** What one screen has begun shows on the others, and when the driver comes back. */
export const TopUpCacheKeys = {
  TopUpPurchase: 'TopUpPurchase',
  DisableAutoTopUp: 'DisableAutoTopUp',
} as const;

export const TopUpApiTag = {
  GetTopUpPackages: 'GetTopUpPackages',
  GetTopUpStatus: 'GetTopUpStatus',
  GetTopUpScaTransaction: 'GetTopUpScaTransaction',
} as const;

/** The tags of what a top-up brings. */
export const TOP_UP_CHANGES: string[] = [
  ProfileApiTag.Profile,
  PaymentApiTag.GetBalanceHistory,
  TopUpApiTag.GetTopUpStatus,
];

/**
 * Also what `createAutoTopUp` answers, there without `isFound`.
 */
interface Purchase {
  topUpId: Identifier;
  /** Its answer got lost, maybe that of an earlier press. */
  isFound?: boolean;
}

interface PurchaseWish {
  topUpId: Identifier;
  payload: TopUpPurchaseRequestSchema;
  /** What the driver hears of it if the phone ends the app meanwhile. */
  words?: Pick<BankPayment, 'done' | 'failed'>;
  /** Nobody knows of the one before. He was asked whether he wants another. */
  isMeant?: boolean;
}

/**
 * The sum tells the purchase from other credits: a price of 10 with a bonus of 2 makes `find` look
 * for a new credit of 12, give or take less than 0.005. If the packages aren't cached, the sum is
 * undefined and `find` matches nothing.
 */
const purchase = withOutcome((wish: PurchaseWish, { dispatch, getState }) => {
  const { topUpId, payload, words, isMeant } = wish;
  const state = getState() as RootState;
  const bought = selectPackage(topUpId, state);
  const sum = bought && sumUp(bought);
  const find = findCredit(sum);
  // Names the package and the driver, so the same package bought by another profile has another
  // key. `keepPurchase` stores it too, and `takeUpPurchase` goes on under the same key after a
  // restart.
  const once = `top-up ${topUpId} for ${selectProfile(state)?.id}`;
  return {
    once,
    newsOf: GIFTS,
    isMeant,
    // `before` holds the credits from before the purchase. It is undefined when they couldn't be
    // read.
    write: async (before?: Credit[]): Promise<Purchase> => {
      // Thrown before anything is sent or stored. The doubt holds for each package, not just for
      // the one bought last, until the driver confirms with `isMeant`.
      if (isPurchaseInDoubt() && !isMeant) throw nobodyKnows();
      // Has to come before the request: if the phone ends the app while the request runs, the
      // stored purchase is what `takeUpPurchase` finds. Without a sum or words there is nothing to
      // compare or to tell, so nothing is kept.
      if (sum && words) keepPurchase({ once, at: Date.now(), before, sum, ...words });
      await mobileSDK.topUps().createTopUpPurchase(topUpId, payload);
      if (payload.enableAutoTopUp) dispatch(showAutoTopUp(topUpId));
      return { topUpId };
    },
    read: readCredits,
    // False while the credit is missing, otherwise the same result as `write` gives, marked as
    // found.
    find: (credits: Credit[], before) => find(credits, before) && { topUpId, isFound: true },
  };
});

export const TopUpEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(TopUpApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getTopUpPackages: build.query<TopUpPackageSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.topUps().getTopUp()),
        providesTags: [TopUpApiTag.GetTopUpPackages],
      }),

      getTopUpStatus: build.query<TopUpStatusResponseSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.topUps().getTopUpStatus()),
        providesTags: [TopUpApiTag.GetTopUpStatus],
      }),

      /** Refused with a `transactionId` when the user has to authenticate the payment first. */
      createTopUpPurchase: build.mutation<Purchase, PurchaseWish>({
        // The login is watched from before the request. If it is over when the answer comes, the
        // stored purchase and the doubt are left as they are.
        queryFn: async (wish, cache) => {
          const isOver = watchLogin();
          const result = await purchase(wish, cache);
          if (isOver()) return result;
          // An unknown outcome starts the doubt at the present moment, so a further press that
          // also ends unknown prolongs it. Success and plain refusal both settle the purchase and
          // clear it.
          if (isOutcomeUnknown(result.error)) doubtPurchase();
          else forgetPurchase();
          return result;
        },
        invalidatesTags: TOP_UP_CHANGES,
      }),

      /** From now on a low balance buys the package. */
      createAutoTopUp: build.mutation<Purchase, Identifier>({
        queryFn: withOutcome((topUpId, cache) => ({
          // The cached status changes after the backend has agreed, so a refusal leaves it as it
          // was.
          write: async () => {
            await mobileSDK.topUps().createTopUpAutoTopUp(topUpId);
            cache.dispatch(showAutoTopUp(topUpId));
            return { topUpId };
          },
          read: () => readStatus(cache),
          find: ({ autoTopUpPackage }: TopUpStatusResponseSchema) =>
            autoTopUpPackage?.id === topUpId && { topUpId },
        })),
        invalidatesTags: afterSuccess(TopUpApiTag.GetTopUpStatus),
      }),

      disableAutoTopUp: build.mutation<true, void>({
        queryFn: withOutcome((_, cache) => ({
          write: async () => {
            await insist(() => mobileSDK.topUps().deleteTopUpAutoTopUp(), cache);
            cache.dispatch(showAutoTopUp(null));
            return true as const;
          },
          read: () => readStatus(cache),
          // No package in the status means that it is switched off, and gives the same `true` as
          // `write`.
          find: ({ autoTopUpPackage }: TopUpStatusResponseSchema) => !autoTopUpPackage,
        })),
        invalidatesTags: afterSuccess(TopUpApiTag.GetTopUpStatus),
      }),

      getTopUpScaTransaction: build.query<PaymentTransactionSchema, Identifier>({
        // The id of a payment transaction, not of a package, though both have the type
        // `Identifier`.
        queryFn: (id) =>
          toCacheResult(() => mobileSDK.payment().getPaymentTransactionByPaymentTransactionId(id)),
        providesTags: [TopUpApiTag.GetTopUpScaTransaction],
      }),

      cancelScaTransaction: build.mutation<unknown, Identifier>({
        queryFn: (id) =>
          toCacheResult(() => mobileSDK.payment().updatePaymentTransactionCancelSca(id)),
        invalidatesTags: [TopUpApiTag.GetTopUpStatus],
      }),
    }),
  });

export const {
  useCreateAutoTopUpMutation,
  useCreateTopUpPurchaseMutation,
  useDisableAutoTopUpMutation,
  useGetTopUpPackagesQuery,
  useGetTopUpScaTransactionQuery,
  useGetTopUpStatusQuery,
} = TopUpEndpoints;

const { getTopUpPackages, getTopUpStatus } = TopUpEndpoints.endpoints;

/**
 * `find` has to judge the status as it is after the write, which a cached one may not show.
 */
function readStatus({ dispatch }: BaseQueryApi): Promise<TopUpStatusResponseSchema> {
  return readAnew(getTopUpStatus, undefined, dispatch);
}

/** What a low balance buys from now on, if anything: the driver sees what he has just asked for. */
export const showAutoTopUp =
  (topUpId: Identifier | null) => (dispatch: AppDispatch, getState: () => RootState) => {
    // Null switches the automatic top-up off. Undefined means that the package isn't in the cached
    // list: the status then stays as it is until it is read again.
    const wanted = topUpId === null ? null : selectPackage(topUpId, getState());
    if (wanted === undefined) return;
    dispatch(
      TopUpEndpoints.util.updateQueryData('getTopUpStatus', undefined, (status) => {
        // Changes an Immer draft, so assigning is fine. Without a cached status the update does
        // nothing.
        status.autoTopUpPackage = wanted;
      }),
    );
  };

/**
 * Looks in the cache and sends no request. Undefined stands both for packages not yet read and for
 * an unknown id.
 */
function selectPackage(wanted: Identifier, state: RootState): TopUpPackageSchema | undefined {
  return getTopUpPackages
    .select()(state)
    .data?.find(({ id }) => id === wanted);
}

/** What a package brings onto the balance. Some backends write sums as texts. */
export const sumUp = ({ price, bonus }: TopUpPackageSchema) => Number(price) + Number(bonus ?? 0);
