/*
 * Returns a press handler that opens the terms directly if there is exactly one document, and
 * otherwise the list, also while the documents are still loading.
 */
import { useGetTermsQuery } from '@/backend/terms';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

/** Opens the one document, or the list of them. */
export function useOpenTerms() {
  const { navigate } = useAppNavigation();
  const { data: terms = [] } = useGetTermsQuery();
  const [term] = terms;

  return () => {
    if (term && terms.length === 1) navigate(ScreenName.TermsOfService, { term });
    else navigate(ScreenName.ViewTermsOfServiceStack);
  };
}
