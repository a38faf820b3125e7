/*
 * Writes three ready-made time texts in one row directly under its parent.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components/typography';
import { textSide, themedStyles } from '@/design_system/theme';

import type { ChartTimes } from './types';

/** The times below a chart. */
export const LabelsAxisX = ({ formattedTime }: { formattedTime: ChartTimes }) => {
  // The cells share the width equally, so the middle text stays centred under the chart however
  // long the other two are.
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

/**
 * Being absolute, the row adds nothing to the parent's height; whoever places it must leave room
 * below, as the padding of `ChartFrame` does.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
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
  }),
);
