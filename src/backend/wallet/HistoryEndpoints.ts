import { api, PAGE_SIZE, pagedList, showNews } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import {
  OperationTypeEnum,
  type BalanceHistoryPaginatedResponseSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';

const readPage = (page: number) => mobileSDK.payment().getProfileBalanceHistory(page, PAGE_SIZE);

/** What purchases and vouchers bring. */
export const GIFTS = 'gifts';

export const HistoryEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    getBalanceHistory: build.query<BalanceHistoryPaginatedResponseSchema, number | void>({
      ...pagedList(
        async (page) => {
          const answer = await readPage(page);
          if (page === 1) showNews(GIFTS, toCredits(answer));
          return answer;
        },
        // The address of its receipt may be signed anew in each answer.
        ({ timestamp, amount, operationType, note }) =>
          JSON.stringify([timestamp, amount, operationType, note]),
      ),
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
export const readCredits = async () => toCredits(await readPage(1));

const toCredits = ({ data }: BalanceHistoryPaginatedResponseSchema): Credit[] =>
  data
    .filter(({ operationType }) => operationType === OperationTypeEnum.Credit)
    .map(({ timestamp, amount }) => ({ name: `${timestamp} ${amount}`, amount: Number(amount) }));

export const findNews = (credits: Credit[], before: Credit[] = []) =>
  credits.filter(({ name }) => before.every((earlier) => earlier.name !== name));
