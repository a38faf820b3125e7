import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components';
import { circle1, circle2, circle3 } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { Accordion } from '@/shared/Accordion';

import { IconParagraph } from './OptimizedAlert';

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

interface OptimizedOffPeakDescriptionProps {
  isTariffOptimizedOffPeak: boolean;
}

/** Says what the prices of the plan mean, and how to plan. */
export const OptimizedOffPeakDescription = ({
  isTariffOptimizedOffPeak,
}: OptimizedOffPeakDescriptionProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!isTariffOptimizedOffPeak) return null;
  return (
    <View style={styles.texts}>
      <Typography type="bodySmall">
        {t('session:start.pricing.dynamic-optimised.kwh-explanation-text')}
      </Typography>
      <Typography type="bodySmall">
        {t('session:start.pricing.dynamic-optimised.kwh-explanation-text-second')}
      </Typography>
      <Accordion title={t('session:start.pricing.dynamic-optimised.how-to-section-title')}>
        <IconParagraph
          icon={circle1}
          title={t('session:start.pricing.dynamic-optimised.how-to-section.1.title')}
          description={t('session:start.pricing.dynamic-optimised.how-to-section.1.description')}
        />
        <IconParagraph
          icon={circle2}
          title={t('session:start.pricing.dynamic-optimised.how-to-section.2.title')}
          description={t('session:start.pricing.dynamic-optimised.how-to-section.2.description')}
        />
        <IconParagraph
          icon={circle3}
          title={t('session:start.pricing.dynamic-optimised.how-to-section.3.title')}
          description={t('session:start.pricing.dynamic-optimised.how-to-section.3.description')}
        />
      </Accordion>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    texts: { gap: theme.spacingXS, marginBottom: theme.spacingS },
  }),
);
