/*
 * Draws the button that ends a charge, leaving progress and the request itself to the caller.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { plugXmark } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

interface EndChargingSessionButtonProps {
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const EndChargingSessionButton = (props: EndChargingSessionButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // The props are spread first, so the icon, loading text and margin set after them stay fixed.
  return (
    <Button
      {...props}
      leftIcon={plugXmark}
      loadingText={t('session:running.button-loading')}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('session:running.button')}
    </Button>
  );
};
