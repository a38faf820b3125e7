import { useTranslation } from 'react-i18next';

import { Typography } from '@/design_system/components';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

export const InfoScreen = () => {
  const { t } = useTranslation();
  return (
    <ScreenContainerView>
      <Typography type="h1">{t('info-center:tab-label')}</Typography>
    </ScreenContainerView>
  );
};
