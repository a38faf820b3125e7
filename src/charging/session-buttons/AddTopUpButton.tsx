import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { useAppNavigation } from '@/shared';

export const AddTopUpButton = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  return (
    <Button
      leftIcon={plus}
      onPress={() => navigate(ScreenName.TopUpBalance)}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('top-up-package:top_up_button')}
    </Button>
  );
};
