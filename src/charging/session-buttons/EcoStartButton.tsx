import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { circleBoltSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { hexToRgba } from '@/design_system/theme/hexToRgba';

import type { StartButtonProps } from './StartButtonProps';

const DIMMED = 0.55;

/** Starts at the lower price. */
export const EcoStartButton = ({ isLoading, label, disabled, onPress }: StartButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // The label is white in every theme, and the green of dark themes is light.
  const green =
    theme.theme === 'LIGHT' ? theme.colorSuccess : hexToRgba(theme.colorSuccess, DIMMED);
  return (
    <Button
      leftIcon={circleBoltSolid}
      gradient={[green, green]}
      isLoading={isLoading}
      loadingText={t('session:start.button-waiting')}
      disabled={disabled && !isLoading}
      onPress={onPress}
      style={{ marginBottom: theme.spacingS, backgroundColor: theme.colorBase }}
    >
      {label}
    </Button>
  );
};
