/*
 * Shows the error for an embedded page that failed to load. Whether there is a screen to go back
 * to is asked at the press, not at rendering; if there is none, the handler leads to the map.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { GenericError } from '@/shared/GenericError';

export const EmbeddedWebAppErrorScreen = () => {
  const { t } = useTranslation();
  const { canGoBack, goBack } = useAppNavigation();
  const { navigateToMap } = useNavigate();
  return (
    <GenericError
      message={t('embedded-web-app:error-message')}
      onErrorNavigateHandler={() => (canGoBack() ? goBack() : navigateToMap())}
    />
  );
};
