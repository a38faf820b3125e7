import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { useLogout } from '../logout/useLogout';

export const ProfileScreen = () => {
  const { t } = useTranslation();
  const { isLogoutInProgress, handleLogout } = useLogout();
  return (
    <ScreenContainerView>
      <Button type="secondary" isLoading={isLogoutInProgress} onPress={handleLogout}>
        {t('profile:button.logout')}
      </Button>
    </ScreenContainerView>
  );
};
