/*
 * Lists the operator's terms as links, each of which opens its document on the TermsOfService
 * screen with the whole term as a parameter. A tap and a termId from the route take the same way,
 * through open. While the query has no data, the container gets the error state, whose retry asks
 * for the terms again.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';

import { useGetTermsQuery } from '@/backend/terms';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOncePerVisit } from '@/core/navigation/useOncePerVisit';
import { ScreenName } from '@/core/ScreenName';
import { Separator } from '@/design_system/components';
import type { TermSchema } from '@/platform/backend-client';
import { ChevronLink } from '@/shared/ChevronLink';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

/** All documents of the operator. A link can name the one to open. */
export const ViewTermsOfServiceScreen = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { data: terms, isLoading, refetch } = useGetTermsQuery();
  const open = (term: TermSchema) => navigate(ScreenName.TermsOfService, { term });

  useOncePerVisit(({ termId }: { termId?: string }) => {
    // The route carries the id as text, so a version_id of 12 has to become '12' to match. Without
    // a match, or before the terms are there, nothing opens and the list stays.
    const term = terms?.find(({ version_id }) => String(version_id) === termId);
    if (term) open(term);
  });

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: !terms, onErrorRetry: () => void refetch() }}
    >
      {terms?.map((term) => (
        <Fragment key={term.version_id}>
          <ChevronLink title={term.title || t('terms:title')} onPress={() => open(term)} />
          <Separator />
        </Fragment>
      ))}
    </ScreenContainerScrollView>
  );
};
