import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  PaymentMethodIntentResponseSchema,
  PaymentMethodSchema,
} from '@/platform/backend-client';

export const PaymentApiTag = {
  GetPayments: 'GetPayments',
  GetPaymentMethodIntent: 'GetPaymentMethodIntent',
} as const;

export const PaymentsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(PaymentApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getPaymentMethods: build.query<PaymentMethodSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.payment().getProfilePaymentMethods()),
        providesTags: [PaymentApiTag.GetPayments],
      }),
      getPaymentMethodIntent: build.query<PaymentMethodIntentResponseSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.payment().replaceProfilePaymentMethods()),
        providesTags: [PaymentApiTag.GetPaymentMethodIntent],
      }),
    }),
  });

export const { useGetPaymentMethodsQuery } = PaymentsEndpoints;
