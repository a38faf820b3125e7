import { api, onceAtATime, retried, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  Identifier,
  PaymentTransactionSchema,
  TopUpPackageSchema,
  TopUpPurchaseRequestSchema,
  TopUpStatusResponseSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import { ProfileApiTag } from '../profile/ProfileEndpoints';

/** All that buy a package or wait for one share one purchase. */
export const TopUpCacheKeys = { TopUpPurchase: 'TopUpPurchase' } as const;

export const TopUpApiTag = {
  GetTopUpPackages: 'GetTopUpPackages',
  GetTopUpStatus: 'GetTopUpStatus',
  GetTopUpScaTransaction: 'GetTopUpScaTransaction',
} as const;

/** Tells which package was bought, also to those who only watch the purchase. */
interface Purchase {
  topUpId: Identifier;
}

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
      createTopUpPurchase: build.mutation<
        Purchase,
        { topUpId: Identifier; payload: TopUpPurchaseRequestSchema }
      >({
        queryFn: onceAtATime(({ topUpId, payload }) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.topUps().createTopUpPurchase(topUpId, payload);
            return { ...(answer as object), topUpId };
          }),
        ),
        invalidatesTags: [ProfileApiTag.Profile, PaymentApiTag.GetBalanceHistory],
      }),

      createAutoTopUp: build.mutation<Purchase, Identifier>({
        queryFn: (topUpId) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.topUps().createTopUpAutoTopUp(topUpId);
            return { ...(answer as object), topUpId };
          }),
      }),

      disableAutoTopUp: build.mutation<unknown, void>({
        queryFn: retried(() => toCacheResult(() => mobileSDK.topUps().deleteTopUpAutoTopUp())),
        invalidatesTags: [TopUpApiTag.GetTopUpStatus],
      }),

      getTopUpScaTransaction: build.query<PaymentTransactionSchema, Identifier>({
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
  useCancelScaTransactionMutation,
  useCreateAutoTopUpMutation,
  useCreateTopUpPurchaseMutation,
  useDisableAutoTopUpMutation,
  useGetTopUpPackagesQuery,
  useGetTopUpScaTransactionQuery,
  useGetTopUpStatusQuery,
  useLazyGetTopUpScaTransactionQuery,
} = TopUpEndpoints;
