import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

interface RowHeaderProps {
  children: ReactNode;
  /** Stands below, such as when the price applies. */
  detail?: ReactNode;
}

/** The name of a price that needs more than a plain text. */
export const RowHeader = ({ children, detail }: RowHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Typography type="bodySmall">{children}</Typography>
      {!!detail && <Typography type="bodySmall">{detail}</Typography>}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ header: { flexShrink: 1, marginEnd: theme.spacingXS } }),
);
