import { StyleSheet, View, type ViewProps } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { textSide, themedStyles } from '@/design_system/theme';

import type { ChartTimes } from './scaleChart';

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

/** The line at half a chart's height. */
export const ChartMidSeparator = () => {
  const styles = useStyles();
  return <View style={styles.line} />;
};

/** The times below a chart. */
export const LabelsAxisX = ({ formattedTime }: { formattedTime: ChartTimes }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography type="tiny" style={styles.time}>
        {formattedTime.startTime}
      </Typography>
      <Typography type="tiny" style={[styles.time, styles.middle]}>
        {formattedTime.midTime}
      </Typography>
      <Typography type="tiny" style={[styles.time, styles.end]}>
        {formattedTime.endTime}
      </Typography>
    </View>
  );
};

/** The values above a chart's upper edge and above its middle line. */
export const LabelsAxisY = ({ max, average }: { max: string; average: string }) => {
  const styles = useStyles();
  return (
    <>
      <Typography type="tiny" style={[styles.label, styles.max]}>
        {max}
      </Typography>
      <Typography type="tiny" style={[styles.label, styles.average]}>
        {average}
      </Typography>
    </>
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
    line: {
      position: 'absolute',
      top: '50%',
      width: '100%',
      height: 1,
      marginTop: -0.5,
      backgroundColor: theme.colorTextMuted,
    },
    row: {
      position: 'absolute',
      top: '100%',
      flexDirection: 'row',
      width: '100%',
      // Clear of the dots, which reach below the edge.
      marginTop: theme.spacingXS,
    },
    time: { flex: 1, color: theme.colorTextMuted },
    middle: { textAlign: 'center' },
    end: { textAlign: textSide.end },
    label: {
      position: 'absolute',
      start: 0,
      minWidth: 50,
      marginBottom: theme.spacingXS / 2,
      color: theme.colorTextMuted,
    },
    // Clear of a dot on the upper edge.
    max: { bottom: '100%', marginBottom: theme.spacingXS },
    // Stays readable where the line runs through it.
    average: { bottom: '50%', minWidth: 0, paddingEnd: 2, backgroundColor: theme.colorBase },
  }),
);
