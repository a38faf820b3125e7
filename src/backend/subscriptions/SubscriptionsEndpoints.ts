import { api, onceAtATime, PAGE_SIZE, pagedList, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import {
  UserSubscriptionStatusEnum,
  type ActivateSubscriptionPayloadSchema,
  type Identifier,
  type PaymentTransactionSchema,
  type SubscriptionBillingHistoryPaginatedResponseSchema,
  type SubscriptionPlanSchema,
  type SubscriptionSessionHistoryItemSchema,
  type SubscriptionSettingsSchema,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';

import { requiresSCA } from '../payments/paymentRules';
import { PaymentApiTag } from '../payments/PaymentsEndpoints';

/** The screens that cancel a subscription share one state. */
export const SubscriptionsCacheKeys = {
  CancelSubscription: 'CancelSubscription',
  CancelScaTransaction: 'CancelScaTransaction',
} as const;

export const SubscriptionsApiTag = {
  SubscriptionSettings: 'SubscriptionSettings',
  SubscriptionPlans: 'SubscriptionPlans',
  CanUseChargingAllowance: 'CanUseChargingAllowance',
  GetSubscriptionHistory: 'GetSubscriptionHistory',
  GetSubscriptionSessionHistory: 'GetSubscriptionSessionHistory',
} as const;

export const SubscriptionsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SubscriptionsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Null without a subscription. */
      getSubscriptionSettings: build.query<UserSubscriptionSchema | null, void>({
        queryFn: () =>
          toCacheResult(async () => {
            const answer = await mobileSDK.subscriptions().getSettingSubscriptions();
            return modifySubscriptionSettingsResponse(answer);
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
        ...pagedList((page) =>
          mobileSDK.subscriptions().getSubscriptionBillingHistory(page, PAGE_SIZE),
        ),
        providesTags: [SubscriptionsApiTag.GetSubscriptionHistory],
      }),

      activateSubscriptionPlan: build.mutation<unknown, ActivateSubscriptionPayloadSchema>({
        queryFn: onceAtATime((choice) =>
          toCacheResult(() => mobileSDK.subscriptions().createSubscriptionActivate(choice)),
        ),
        invalidatesTags: [PaymentApiTag.GetPayments],
      }),

      payForSubscription: build.mutation<
        { pendingTransaction?: PaymentTransactionSchema | null },
        number
      >({
        queryFn: onceAtATime((paymentMethodId) =>
          toCacheResult(() => mobileSDK.subscriptions().createSubscriptionPay({ paymentMethodId })),
        ),
      }),

      cancelSubscriptionPlan: build.mutation<unknown, void>({
        queryFn: () => toCacheResult(() => mobileSDK.subscriptions().updateSubscriptionCancel()),
        invalidatesTags: [SubscriptionsApiTag.SubscriptionSettings, PaymentApiTag.GetPayments],
      }),

      cancelTransactionSCA: build.mutation<unknown, Identifier>({
        queryFn: (id) =>
          toCacheResult(() => mobileSDK.payment().updatePaymentTransactionCancelSca(id)),
        invalidatesTags: [SubscriptionsApiTag.SubscriptionSettings, PaymentApiTag.GetPayments],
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

/** Whatever the backend says, a subscription waits while its payment waits for the user. */
const modifySubscriptionSettingsResponse = ({
  userSubscription,
}: SubscriptionSettingsSchema): UserSubscriptionSchema | null =>
  userSubscription && requiresSCA(userSubscription.pendingTransaction)
    ? { ...userSubscription, status: UserSubscriptionStatusEnum.Pending }
    : (userSubscription ?? null);

/** kWh to two decimals; negative when more was used. */
export const getRemainingAllowance = (allowance: number, usage: number) =>
  Number((allowance - usage).toFixed(2));
