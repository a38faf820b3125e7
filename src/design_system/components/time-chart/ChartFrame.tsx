/*
 * Draws a full-width box with a line along its top and bottom edge, and padding above and below
 * it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

/**
 * `onChartLayout` measures the inner box without the padding, whereas a plain `onLayout` goes to
 * the outer one with the other props.
 */
type ChartFrameProps = ViewProps & { onChartLayout?: ViewProps['onLayout'] };

/** Stands around a chart and leaves room for the labels above and below it. */
export const ChartFrame = ({ children, onChartLayout, style, ...rest }: ChartFrameProps) => {
  const styles = useStyles();
  return (
    <View {...rest} style={[styles.frame, style]}>
      <View style={styles.chart} onLayout={onChartLayout}>
        {children}
      </View>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: { width: '100%', paddingVertical: theme.spacingS },
    chart: {
      width: '100%',
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: theme.colorTextMuted,
    },
  }),
);
