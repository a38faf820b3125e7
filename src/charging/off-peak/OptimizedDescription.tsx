import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

interface OptimizedDescriptionProps {
  /** The operator's name for optimised charging. */
  label?: string | null;
  isTariffOptimized: boolean;
}

/** Says what the driver chooses between. */
export const OptimizedDescription = ({ label, isTariffOptimized }: OptimizedDescriptionProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  if (!isTariffOptimized) return null;
  return (
    <View style={{ gap: theme.spacingXS, marginBottom: theme.spacingS }}>
      <Typography type="bodySmall">
        {t('session:start.pricing.dynamic-optimised.description', {
          label: label || t('session:start.pricing.dynamic-optimised.label'),
        })}
      </Typography>
      <Typography type="bodySmall">
        {t('session:start.pricing.dynamic-optimised.boost-description')}
      </Typography>
    </View>
  );
};
