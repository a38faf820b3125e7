/*
 * Redeems vouchers and reads those the driver holds. A voucher shows either as a credit on the
 * balance or as a time-limited voucher, so `readGifts` puts both into one list, and a lost answer
 * is judged by names that weren't there before.
 */
import { afterSuccess, api, toCacheResult, withOutcome } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import type { UserVoucherListSchema } from '@/platform/backend-client';

import { ProfileApiTag, selectProfile } from '../profile/ProfileEndpoints';
import { findNews, GIFTS, readCredits, type Credit } from './HistoryEndpoints';
import { losePurchase } from './openPurchase';

export const VoucherApiTag = { ProfileVouchers: 'ProfileVouchers' } as const;

const readVouchers = () => mobileSDK.vouchers().getProfileVouchers();

/** Some go to the balance, others have to be used in time. */
async function readGifts() {
  // If one of the reads fails, the whole read fails, so half a list is never compared. The prefix
  // keeps ids apart from credits, which are named by time and amount.
  const [credits, { timeLimited }] = await Promise.all([readCredits(), readVouchers()]);
  return [...credits, ...timeLimited.map(({ id }) => ({ name: `voucher ${id}` }))];
}

export const VouchersEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(VoucherApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      redeemVoucher: build.mutation<unknown, { voucher: string }>({
        queryFn: withOutcome((code, { getState }) => ({
          once: `voucher ${code.voucher} for ${selectProfile(getState() as RootState)?.id}`,
          newsOf: GIFTS,
          isSafeToRepeat: true,
          write: async () => {
            await mobileSDK.payment().createProfileRedeemVoucher(code);
            // A voucher worth 10 would look like a purchase of 10 that is still open.
            losePurchase();
            return true;
          },
          read: readGifts,
          // Any new name counts, whatever its amount, because the code alone doesn't tell what it
          // is worth.
          find: (gifts: Credit[], before) => findNews(gifts, before).length > 0,
        })),
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),

      getProfileVouchers: build.query<UserVoucherListSchema, void>({
        queryFn: () => toCacheResult(readVouchers),
        providesTags: [VoucherApiTag.ProfileVouchers],
      }),
    }),
  });

export const { useGetProfileVouchersQuery, useRedeemVoucherMutation } = VouchersEndpoints;
