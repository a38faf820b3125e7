import { api, onceAtATime, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { UserVoucherListSchema } from '@/platform/backend-client';

export const VoucherApiTag = { ProfileVouchers: 'ProfileVouchers' } as const;

export const VouchersEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(VoucherApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      redeemVoucher: build.mutation<unknown, { voucher: string }>({
        queryFn: onceAtATime((code) =>
          toCacheResult(() => mobileSDK.payment().createProfileRedeemVoucher(code)),
        ),
      }),

      getProfileVouchers: build.query<UserVoucherListSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.vouchers().getProfileVouchers()),
        providesTags: [VoucherApiTag.ProfileVouchers],
      }),
    }),
  });

export const { useGetProfileVouchersQuery, useRedeemVoucherMutation } = VouchersEndpoints;
