import { api, PAGE_SIZE, pagedList } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { BalanceHistoryPaginatedResponseSchema } from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';

export const HistoryEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    getBalanceHistory: build.query<BalanceHistoryPaginatedResponseSchema, number | void>({
      ...pagedList((page) => mobileSDK.payment().getProfileBalanceHistory(page, PAGE_SIZE)),
      providesTags: [PaymentApiTag.GetBalanceHistory],
    }),
  }),
});

export const { useGetBalanceHistoryQuery } = HistoryEndpoints;
