import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { showAlert } from '@/platform/alert';
import type { ZoneSchema } from '@/platform/backend-client';

import { InfoButton } from './InfoButton';

export const ZoneTitle = ({ title, description }: Pick<ZoneSchema, 'title' | 'description'>) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography type="h2" accessibilityRole="header" style={styles.title}>
        {title ?? ''}
      </Typography>
      {!!description && <InfoButton onPress={() => showAlert(title ?? '', description)} />}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginBottom: theme.spacingXS },
    title: { flex: 1 },
  }),
);
