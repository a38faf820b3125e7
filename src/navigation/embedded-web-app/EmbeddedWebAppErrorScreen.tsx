import { useTranslation } from 'react-i18next';

import { GenericError } from '@/shared/GenericError';

export const EmbeddedWebAppErrorScreen = () => {
  const { t } = useTranslation();
  return <GenericError message={t('embedded-web-app:error-message')} />;
};
