import { useTranslation } from 'react-i18next';

import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** Leads to what the operator still wants to know of the driver. */
export const CompleteProfileButton = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);

  const complete = () => {
    // The set-up of a new account has that screen itself, and no map yet.
    if (isSettingUp) return navigate(ScreenName.ProfileVerify);
    navigate(ScreenName.HomeTabs, {
      screen: ScreenName.PublicChargingStack,
      initial: false,
      params: { screen: ScreenName.ProfileVerify, initial: false },
    });
  };

  return (
    <Button rightIcon={rtlChevronIcon} onPress={complete} style={{ marginBottom: theme.spacingS }}>
      {t('notice:complete-account')}
    </Button>
  );
};
