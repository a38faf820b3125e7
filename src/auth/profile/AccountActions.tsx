/*
 * Shows the buttons that concern the account as a whole: password, data export, removal and
 * logout. Export and removal keep each other from starting, and both hold up logout, so the
 * session isn't ended from here while one of them is under way. Each has its state from its own
 * hook, but that of the removal is passed in, because the screen also draws the question that goes
 * with it.
 */
import { useTranslation } from 'react-i18next';

import { selectProvider } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { fileExport, rtlSignOutIcon, userLock, userSlash } from '@/design_system/icons';
import { LoginGrantTypeEnum } from '@/platform/backend-client';

import { useLogout } from '../logout/useLogout';
import { ProfileSection } from './ProfileSection';
import type { useAccountRemoval } from './useAccountRemoval';
import { useExportUserData } from './useExportUserData';

/**
 * The type follows what the hook returns through a type-only import; the hook itself is called in
 * ProfileScreen.
 */
interface AccountActionsProps {
  /** Where the operator lets drivers remove their accounts. */
  removal?: ReturnType<typeof useAccountRemoval>;
}

export const AccountActions = ({ removal }: AccountActionsProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // A session with another grant type isn't offered the password screen.
  const hasPassword = useAppSelector(selectProvider) === LoginGrantTypeEnum.Password;
  const { isLoading: isExporting, handleExportData } = useExportUserData();
  // Undefined where removal isn't offered, which leaves the other buttons enabled.
  const isRemoving = removal?.isRemoving;
  const { isLogoutInProgress, handleLogout } = useLogout();

  return (
    <ProfileSection title={t('profile:other-section-title')}>
      {hasPassword && (
        <Button leftIcon={userLock} onPress={() => navigate(ScreenName.ChangePassword)}>
          {t('profile:button.password')}
        </Button>
      )}
      <Button
        type="secondary"
        leftIcon={fileExport}
        disabled={isRemoving}
        isLoading={isExporting}
        onPress={handleExportData}
      >
        {t('profile:button.export')}
      </Button>
      {removal && (
        <Button
          type="secondary"
          leftIcon={userSlash}
          disabled={isExporting}
          isLoading={isRemoving}
          onPress={removal.ask}
        >
          {t('profile:button.remove')}
        </Button>
      )}
      <Button
        type="secondary"
        leftIcon={rtlSignOutIcon}
        disabled={isExporting || isRemoving}
        isLoading={isLogoutInProgress}
        onPress={handleLogout}
      >
        {t('profile:button.logout')}
      </Button>
    </ProfileSection>
  );
};
