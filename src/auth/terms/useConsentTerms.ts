/*
 * Derives two flags from the operator's terms, the settings and the login state. One is for guests
 * who skipped signing in and have not accepted yet, the other for signed-in users with at least
 * one term that requires consent. Until terms have arrived the list counts as empty, which keeps
 * both flags false.
 */
import { selectHasAcceptedTerms, useGetTermsQuery } from '@/backend/terms';
import {
  selectIsAuthenticated,
  selectIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';

/** Who has to accept something before the app opens. */
export function useConsentTerms() {
  const { isOperatorCountryNotSelected } = useOperatorSetup();
  const { terms = [] } = useGetTermsQuery(undefined, {
    skip: isOperatorCountryNotSelected,
    // Narrows the subscription to the data, so changes of the loading state alone cause no render.
    selectFromResult: ({ data }) => ({ terms: data }),
  });
  const { features } = useSettings();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped);
  const hasAcceptedTerms = useAppSelector(selectHasAcceptedTerms);

  return {
    shouldAdHocConsentTerms:
      isAuthenticationSkipped &&
      !hasAcceptedTerms &&
      !!features?.terms?.isTOUEnabledForUnregisteredUsers &&
      terms.length > 0,
    shouldReConsentTerms: isAuthenticated && terms.some((term) => term.consent_required),
  };
}
