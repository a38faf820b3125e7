/*
 * Draws a thin horizontal line across the middle of its parent.
 */
import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';

/** The line at half a chart's height. */
export const ChartMidSeparator = () => {
  const styles = useStyles();
  return <View style={styles.line} />;
};

/**
 * The margin of minus half the height puts the line's centre at 50%, not its top.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    line: {
      position: 'absolute',
      top: '50%',
      width: '100%',
      height: 1,
      marginTop: -0.5,
      backgroundColor: theme.colorTextMuted,
    },
  }),
);
