/*
 * Reads the terms and their documents, and sends the driver's consents. While `consent` calls the
 * backend, `optimistic` has `showConsent` clear the flags in the cached `getTerms` entry.
 * `selectIsConsentDue` reads that same entry, so it follows the cache and need not wait for the
 * backend. All of them rely on `getTerms` taking no argument, which leaves a single entry to patch
 * and read.
 */
import {
  afterSuccess,
  api,
  CommonTag,
  optimistic,
  retried,
  rtkBackoff,
  toCacheResult,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import type { AppDispatch, RootState } from '@/core/store';
import type { ConsentToManyTermsSchema, TermSchema } from '@/platform/backend-client';

import { ProfileApiTag } from '../profile/ProfileEndpoints';

export const TermsApiTag = { Terms: 'Terms' } as const;

export const TermsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(TermsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getTerms: build.query<TermSchema[], void>({
        // The country is read at each request and is not part of the cache key, so a new country
        // shows only once the entry is fetched again.
        queryFn: () =>
          toCacheResult(() =>
            mobileSDK.content().getTerms(OperatorStorage.getOperatorCountry() ?? ''),
          ),
        providesTags: [TermsApiTag.Terms, CommonTag.Translated, CommonTag.OfCountry],
      }),

      /** The document at that address, as HTML. */
      loadTermContent: build.query<string, string>({
        queryFn: (address) => toCacheResult(() => mobileSDK.get(address)),
        providesTags: [TermsApiTag.Terms, CommonTag.Translated, CommonTag.OfCountry],
      }),

      /** Counts here at once, and even if the backend never hears of it. */
      consent: build.mutation<true, ConsentToManyTermsSchema>({
        queryFn: retried(
          (consents) =>
            toCacheResult(async () => {
              await mobileSDK.content().createTermConsent(consents);
              return true as const;
            }),
          { maxRetries: 2, backoff: rtkBackoff() },
        ),
        onQueryStarted: optimistic({ name: 'getTerms', tag: TermsApiTag.Terms }, showConsent),
        // It tells whether he wants news.
        invalidatesTags: afterSuccess(ProfileApiTag.Profile),
      }),
    }),
  });

export const {
  useConsentMutation,
  useGetTermsQuery,
  useLazyGetTermsQuery,
  useLoadTermContentQuery,
} = TermsEndpoints;

/**
 * Built once, so that its memoised result is kept between calls.
 */
const selectTerms = TermsEndpoints.endpoints.getTerms.select();

/** Whether there are terms that a signed-in driver has to decide on before he goes on. */
export const selectIsConsentDue = (state: RootState) =>
  !!selectTerms(state).data?.some((term) => term.consent_required);

/**
 * Patches the cached terms for `consent`. If `getTerms` has no data yet, there is nothing to
 * patch.
 */
function showConsent({ terms: answers }: ConsentToManyTermsSchema, dispatch: AppDispatch) {
  dispatch(
    TermsEndpoints.util.updateQueryData('getTerms', undefined, (terms) => {
      // Looks for the key and not its value, so a refusal counts as an answer too: { '1.2': false
      // } clears '1.2' and leaves '3' due.
      for (const term of terms) if (term.version_id in answers) term.consent_required = false;
    }),
  );
  // The undo does nothing on purpose: a consent stays counted when the request fails.
  return () => {};
}
