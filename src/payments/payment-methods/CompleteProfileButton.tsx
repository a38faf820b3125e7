import { useTranslation } from 'react-i18next';

import {
  resetPostSignUpFlow,
  selectShouldShowPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** Leads to what the operator still wants to know of the driver. */
export const CompleteProfileButton = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);

  const complete = () => {
    // The set-up of a new account has no such screen; the map, which follows it, leads there.
    if (isSettingUp) {
      dispatch(resetPostSignUpFlow());
      return;
    }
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
