import { afterSuccess, api, toCacheResult, withOutcome } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import type {
  AcceptedPartnerInviteSchema,
  Identifier,
  PartnerSchema,
  ProfileAcceptInviteRequestBodySchema,
  ProfilePartnersRequestBodySchema,
  ProfileSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { PaymentApiTag } from '../payments/PaymentsEndpoints';
import { ProfileApiTag, readProfile, selectProfile } from '../profile/ProfileEndpoints';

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
        queryFn: withOutcome((invite, { dispatch, getState }) => {
          const earlier = selectProfile(getState() as RootState);
          return {
            once: `invitation ${invite.code}`,
            isAnyNews: true,
            write: () => mobileSDK.partners().createProfileAcceptInvite(invite),
            read: async () => {
              const profile = await readProfile(dispatch);
              const partners = await mobileSDK.partners().getPartners();
              return partners.filter(({ id }) => isIn(profile, id));
            },
            find: (partners: PartnerSchema[]) => {
              const partner = earlier && partners.find(({ id }) => !isIn(earlier, id));
              // What else he gains by it, nothing but the lost answer tells.
              return (
                partner && { partnerName: partner.name, allowCorporate: false, allowPrivate: false }
              );
            },
          };
        }),
        invalidatesTags: afterSuccess(PaymentApiTag.GetPayments, ProfileApiTag.Profile),
      }),

      getPartners: build.query<PartnerSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.partners().getPartners()),
        providesTags: [PartnerApiTag.Partners],
      }),

      updateProfilePartners: build.mutation<unknown, ProfilePartnersRequestBodySchema>({
        queryFn: withOutcome(({ partnerId }, { dispatch }) => ({
          write: () => mobileSDK.partners().replaceProfilePartners({ partnerId }),
          read: () => readProfile(dispatch),
          find: (profile: ProfileSchema) => isIn(profile, partnerId),
        })),
        invalidatesTags: afterSuccess(PaymentApiTag.GetPayments, ProfileApiTag.Profile),
      }),
    }),
  });

export const {
  useAcceptPartnerInviteMutation,
  useGetPartnersQuery,
  useUpdateProfilePartnersMutation,
} = PartnersEndpoints;

/** Whether a driver belongs to a partner. */
const isIn = ({ partnerIds }: ProfileSchema, partnerId: Identifier) =>
  !!partnerIds?.some((id) => isSameId(id, partnerId));
