import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  afterSuccess,
  api,
  inTurn,
  optimistic,
  readAnew,
  replaceAnswer,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import type { ChosenMethod } from '@/core/navigation/AppScreenProps';
import { SettingsApiTag } from '@/core/settings/SettingsEndpoints';
import type { AppDispatch, RootState } from '@/core/store';
import type {
  PaymentMethodIntentResponseSchema,
  PaymentMethodSchema,
  PaymentsSettingsSchema,
} from '@/platform/backend-client';

import { PaymentProcessorService } from './PaymentProcessorService';
import { findChosen, setDefaultAmongPaymentMethods } from './paymentRules';

/** The home drawer watches a deletion that the list of methods has begun. */
export const PaymentsCacheKeys = { DELETE_PAYMENT_METHOD: 'deletePaymentMethod' } as const;

export const PaymentApiTag = {
  GetPayments: 'GetPayments',
  GetBalanceHistory: 'GetBalanceHistory',
  GetPaymentMethodIntent: 'GetPaymentMethodIntent',
} as const;

interface NewPaymentMethod {
  paymentProcessorType: NonNullable<PaymentsSettingsSchema['paymentProcessor']>['type'];
  options: PaymentMethodIntentResponseSchema;
  /** Names the visit of the kit's field: another one is for another card. */
  visit?: string;
}

export const PaymentsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(PaymentApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** For the operator country in force. Also makes the payment processor's kit ready. */
      getPaymentSettings: build.query<PaymentsSettingsSchema, string | void>({
        queryFn: (country) =>
          toCacheResult(async () => {
            const settings = await mobileSDK.settings().getSettingPayments(country || undefined);
            const { paymentProcessor } = settings;
            if (paymentProcessor) {
              await PaymentProcessorService.initPaymentProcessor(paymentProcessor);
            }
            return settings;
          }),
        providesTags: [SettingsApiTag.Billing],
      }),

      getPaymentMethods: build.query<PaymentMethodSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.payment().getProfilePaymentMethods()),
        providesTags: [PaymentApiTag.GetPayments],
      }),

      getPaymentMethodIntent: build.query<PaymentMethodIntentResponseSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.payment().replaceProfilePaymentMethods()),
        providesTags: [PaymentApiTag.GetPaymentMethodIntent],
      }),

      /** Gives the new card, as somebody chooses it: the backend doesn't name it. */
      addNewPaymentMethod: build.mutation<ChosenMethod, NewPaymentMethod>({
        queryFn: withOutcome(({ paymentProcessorType, options, visit }, cache) => {
          const state = cache.getState() as RootState;
          // A guest begins without a card, and can have one from nowhere else.
          const isMember = selectIsAuthenticated(state);
          const earlier = selectPaymentMethods(state) ?? (isMember ? undefined : []);
          const added = earlier && { notAmong: earlier.map(({ id }) => id) };
          return {
            // The kit takes another intent for the same card, a processor's page stands for one card.
            once: options.client_secret ? `card of visit ${visit}` : JSON.stringify(options),
            isAnyNews: isMember,
            write: async () => {
              await PaymentProcessorService.addNewPayment(paymentProcessorType, options);
              cache.dispatch(forgetPaymentMethods());
              return added;
            },
            read: () => readPaymentMethods(cache),
            find: (methods: PaymentMethodSchema[]) => !!findChosen(methods, added) && added,
          };
        }),
        invalidatesTags: afterSuccess(PaymentApiTag.GetPayments),
      }),

      setDefaultPaymentMethod: build.mutation<true, number>({
        queryFn: inTurn(
          withOutcome((id, cache) => ({
            write: async () => {
              await mobileSDK.payment().updateProfilePaymentMethod(id, { is_default: true });
              return true as const;
            },
            read: () => readPaymentMethods(cache),
            find: (methods: PaymentMethodSchema[]) => findDefaultId(methods) === id,
          })),
          () => 'default payment method',
        ),
        onQueryStarted: optimistic(
          { name: 'getPaymentMethods', tag: PaymentApiTag.GetPayments },
          showDefault,
        ),
      }),

      deletePaymentMethod: build.mutation<PaymentMethodSchema[], number>({
        queryFn: withOutcome((id, cache) => ({
          write: async () => {
            const remaining = await mobileSDK.payment().deleteProfilePaymentMethod(id);
            cache.dispatch(replaceAnswer(getPaymentMethods, undefined, remaining));
            return remaining;
          },
          read: () => readPaymentMethods(cache),
          find: (methods: PaymentMethodSchema[]) =>
            methods.every((method) => method.id !== id) && methods,
        })),
      }),
    }),
  });

export const {
  useAddNewPaymentMethodMutation,
  useDeletePaymentMethodMutation,
  useGetPaymentMethodIntentQuery,
  useGetPaymentMethodsQuery,
  useGetPaymentSettingsQuery,
  useLazyGetPaymentMethodIntentQuery,
  useLazyGetPaymentMethodsQuery,
  useSetDefaultPaymentMethodMutation,
} = PaymentsEndpoints;

const { getPaymentMethods } = PaymentsEndpoints.endpoints;

export function selectPaymentMethods(state: unknown): PaymentMethodSchema[] | undefined {
  return getPaymentMethods.select()(state as RootState).data;
}

export function readPaymentMethods({ dispatch }: BaseQueryApi): Promise<PaymentMethodSchema[]> {
  return readAnew(getPaymentMethods, undefined, dispatch);
}

/** What was read before a card was added is no answer any more: screens wait for the next, and whatever spends. */
const forgetPaymentMethods = () =>
  PaymentsEndpoints.util.upsertQueryEntries(
    [{ endpointName: 'getPaymentMethods', arg: undefined, value: undefined as never }],
    // One that is on its way counts all the same: the client asks for it once more.
    { keepRequestState: true },
  );

function changePaymentMethods(
  change: (methods: PaymentMethodSchema[]) => PaymentMethodSchema[] | undefined,
) {
  return PaymentsEndpoints.util.updateQueryData('getPaymentMethods', undefined, change);
}

function showDefault(id: number, dispatch: AppDispatch): () => void {
  let earlierId: number | undefined;
  dispatch(
    changePaymentMethods((methods) => {
      earlierId = findDefaultId(methods);
      return setDefaultAmongPaymentMethods(methods, id);
    }),
  );
  // The user may have chosen another one since, or added a card.
  const takeBack = (methods?: PaymentMethodSchema[]) =>
    methods && findDefaultId(methods) === id
      ? setDefaultAmongPaymentMethods(methods, earlierId)
      : methods;
  return () => void dispatch(changePaymentMethods(takeBack));
}

const findDefaultId = (methods: PaymentMethodSchema[]) =>
  methods.find((method) => method.default)?.id;
