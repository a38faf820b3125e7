import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import type { TermSchema } from '@/platform/backend-client';

export const TermsApiTag = { Terms: 'Terms' } as const;

export const TermsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(TermsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getTerms: build.query<TermSchema[], void>({
        queryFn: () =>
          toCacheResult(() =>
            mobileSDK.content().getTerms(OperatorStorage.getOperatorCountry() ?? ''),
          ),
        providesTags: [TermsApiTag.Terms],
      }),
    }),
  });

export const { useGetTermsQuery } = TermsEndpoints;
