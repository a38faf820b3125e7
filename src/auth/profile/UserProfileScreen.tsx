import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { useLogout } from '../logout/useLogout';

export const ProfileScreen = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { isLogoutInProgress, handleLogout } = useLogout();
  return (
    <ScreenContainerView>
      <Button onPress={() => navigate(ScreenName.UserDetails)}>{t('profile:edit_title')}</Button>
      <Button onPress={() => navigate(ScreenName.UserInvoice)}>{t('invoices:edit-button')}</Button>
      <Button type="secondary" isLoading={isLogoutInProgress} onPress={handleLogout}>
        {t('profile:button.logout')}
      </Button>
    </ScreenContainerView>
  );
};
