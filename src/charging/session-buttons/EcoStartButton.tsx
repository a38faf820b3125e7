import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { circleBoltSolid } from '@/design_system/icons/circleBoltSolid';
import { useTheme } from '@/design_system/theme';

import type { StartButtonProps } from './StartButtonProps';

/** Starts at the lower price. */
export const EcoStartButton = ({ isLoading, label, disabled, onPress }: StartButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <Button
      leftIcon={circleBoltSolid}
      gradient={[theme.colorSuccess, theme.colorSuccess]}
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
