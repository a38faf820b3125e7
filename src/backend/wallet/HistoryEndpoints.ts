import { api, PAGE_SIZE, pagedList } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import {
  OperationTypeEnum,
  type BalanceHistoryPaginatedResponseSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';

const readPage = (page: number) => mobileSDK.payment().getProfileBalanceHistory(page, PAGE_SIZE);

export const HistoryEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    getBalanceHistory: build.query<BalanceHistoryPaginatedResponseSchema, number | void>({
      ...pagedList(readPage),
      providesTags: [PaymentApiTag.GetBalanceHistory],
    }),
  }),
});

export const { useGetBalanceHistoryQuery } = HistoryEndpoints;

/** What the driver was given: a sum on his balance or a voucher. */
export interface Credit {
  name: string;
  amount?: number;
}

/** The last ones on his balance. */
export async function readCredits(): Promise<Credit[]> {
  const { data } = await readPage(1);
  return data
    .filter(({ operationType }) => operationType === OperationTypeEnum.Credit)
    .map(({ timestamp, amount }) => ({ name: `${timestamp} ${amount}`, amount: Number(amount) }));
}

export const findNews = (credits: Credit[], before: Credit[] = []) =>
  credits.filter(({ name }) => before.every((earlier) => earlier.name !== name));
