import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { power } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import type { StartButtonProps } from './StartButtonProps';

/** Starts at full power and price. */
export const StartSessionButton = ({ isLoading, label, disabled, onPress }: StartButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <Button
      leftIcon={power}
      isLoading={isLoading}
      loadingText={t('session:start.button-waiting')}
      disabled={disabled && !isLoading}
      onPress={onPress}
      style={{ marginBottom: theme.spacingS }}
    >
      {label}
    </Button>
  );
};
