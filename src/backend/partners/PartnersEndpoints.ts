import { afterSuccess, api, toCacheResult, withOutcome } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  AcceptedPartnerInviteSchema,
  PartnerSchema,
  ProfileAcceptInviteRequestBodySchema,
  ProfilePartnersRequestBodySchema,
  ProfileSchema,
} from '@/platform/backend-client';

import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import { readProfile } from '../profile/ProfileEndpoints';

export const PartnerApiTag = { Partners: 'Partners' } as const;

export const PartnersEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(PartnerApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** A partner may bring payment methods. */
      acceptPartnerInvite: build.mutation<
        AcceptedPartnerInviteSchema,
        ProfileAcceptInviteRequestBodySchema
      >({
        queryFn: (invite) =>
          toCacheResult(() => mobileSDK.partners().createProfileAcceptInvite(invite)),
        invalidatesTags: afterSuccess(PaymentApiTag.GetPayments),
      }),

      getPartners: build.query<PartnerSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.partners().getPartners()),
        providesTags: [PartnerApiTag.Partners],
      }),

      updateProfilePartners: build.mutation<unknown, ProfilePartnersRequestBodySchema>({
        queryFn: withOutcome((choice, { dispatch }) => ({
          write: () => mobileSDK.partners().replaceProfilePartners(choice),
          read: () => readProfile(dispatch),
          find: ({ partnerIds }: ProfileSchema) =>
            !!partnerIds?.some((id) => String(id) === String(choice.partnerId)),
        })),
        invalidatesTags: afterSuccess(PaymentApiTag.GetPayments),
      }),
    }),
  });

export const {
  useAcceptPartnerInviteMutation,
  useGetPartnersQuery,
  useUpdateProfilePartnersMutation,
} = PartnersEndpoints;
