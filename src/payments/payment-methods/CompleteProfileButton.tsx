import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** Leads to what the operator still wants to know of the driver. */
export const CompleteProfileButton = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  return (
    <Button
      rightIcon={rtlChevronIcon}
      // Each stack with this button has that screen, too: who closes it is back here.
      onPress={() => navigate(ScreenName.ProfileVerify)}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('notice:complete-account')}
    </Button>
  );
};
