import { api, onceAtATime, optimistic, replaceAnswer, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import { SettingsApiTag } from '@/core/settings/SettingsEndpoints';
import type { AppDispatch } from '@/core/store';
import type {
  PaymentMethodIntentResponseSchema,
  PaymentMethodSchema,
  PaymentsSettingsSchema,
} from '@/platform/backend-client';

import { PaymentProcessorService } from './PaymentProcessorService';
import { setDefaultAmongPaymentMethods } from './paymentRules';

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

      addNewPaymentMethod: build.mutation<unknown, NewPaymentMethod>({
        queryFn: onceAtATime(({ paymentProcessorType, options }) =>
          toCacheResult(() => PaymentProcessorService.addNewPayment(paymentProcessorType, options)),
        ),
        invalidatesTags: [PaymentApiTag.GetPayments],
      }),

      setDefaultPaymentMethod: build.mutation<true, number>({
        queryFn: (id) =>
          toCacheResult(async () => {
            await mobileSDK.payment().updateProfilePaymentMethod(id, { is_default: true });
            return true as const;
          }),
        onQueryStarted: optimistic(
          { name: 'getPaymentMethods', tag: PaymentApiTag.GetPayments },
          showDefault,
        ),
      }),

      deletePaymentMethod: build.mutation<PaymentMethodSchema[], number>({
        queryFn: (id, { dispatch }) =>
          toCacheResult(async () => {
            const remaining = await mobileSDK.payment().deleteProfilePaymentMethod(id);
            dispatch(replaceAnswer(getPaymentMethods, undefined, remaining));
            return remaining;
          }),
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

function changePaymentMethods(change: (methods: PaymentMethodSchema[]) => PaymentMethodSchema[]) {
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
  // The user may have chosen another one since.
  const takeBack = (methods: PaymentMethodSchema[]) =>
    findDefaultId(methods) === id ? setDefaultAmongPaymentMethods(methods, earlierId) : methods;
  return () => void dispatch(changePaymentMethods(takeBack));
}

const findDefaultId = (methods: PaymentMethodSchema[]) =>
  methods.find((method) => method.default)?.id;
