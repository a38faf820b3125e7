import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { plugBolt } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';

interface ChargingTitleProps {
  hasSessionEndedSuccessfully: boolean;
  /** In percent. */
  charge?: number;
}

export const ChargingTitle = ({ hasSessionEndedSuccessfully, charge }: ChargingTitleProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  if (hasSessionEndedSuccessfully) return null;
  return (
    <View style={styles.row}>
      <Icon size="M" icon={plugBolt} iconColor={theme.colorSuccess} />
      {charge !== undefined && <Typography bold>{charge}%</Typography>}
      <Typography>{t('session:running.charging')}</Typography>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      position: 'absolute',
      top: 10,
      start: 105,
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: theme.spacingXXS,
    },
  }),
);
