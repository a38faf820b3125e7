/*
 * Places a round marker, a vertical line, a boxed time and a power label around one point of a
 * chart. All pieces are positioned absolutely in a fragment, so the offsets count from the parent
 * that holds them. The two texts report their sizes through useSize, and those sizes flow back
 * into their positions on the next render.
 */
import { useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { themedStyles } from '@/design_system/theme';

import { MARKER_SIDE, placeTimeLabel, type Size } from './placeTimeLabel';
import { CHART_HEIGHT } from './scaleChart';

interface CurrentChargeIndicatorProps {
  /**
   * Counted from the start edge, as it is used with start and not with left.
   */
  offsetX: number;
  offsetY: number;
  timeLabel: string;
  consumptionLabel: string;
  containerWidth: number;
}

/**
 * Diameter of the opaque disc inside the larger, faint marker.
 */
const CORE_SIDE = 14;

/** A cursor on a point of the chart, with its time and its power. */
export const CurrentChargeIndicator = ({
  offsetX,
  offsetY,
  timeLabel,
  consumptionLabel,
  containerWidth,
}: CurrentChargeIndicatorProps) => {
  const styles = useStyles();
  const [timeSize, onTimeLayout] = useSize();
  // The label begins at the point while its width is still 0 and is centred once measured: at an
  // offset of 100 a width of 40 moves its start from 100 to 80.
  const [consumptionSize, onConsumptionLayout] = useSize();
  // Worked out anew on each render, so it follows both a moved point and a newly measured text.
  const timePlace = placeTimeLabel({ x: offsetX, y: offsetY }, timeSize, containerWidth);
  return (
    <>
      <View
        style={[
          styles.marker,
          { start: offsetX - MARKER_SIDE / 2, top: offsetY - MARKER_SIDE / 2 },
        ]}
      >
        <View style={styles.backdrop} />
        <View style={styles.core} />
      </View>
      <View style={[styles.line, { start: offsetX - 1 }]} />
      <View onLayout={onTimeLayout} style={[styles.time, timePlace]}>
        <Typography type="tiny" bold numberOfLines={1} style={styles.timeText}>
          {timeLabel}
        </Typography>
      </View>
      <Typography
        type="tiny"
        bold
        numberOfLines={1}
        onLayout={onConsumptionLayout}
        style={[styles.consumption, { start: offsetX - consumptionSize.width / 2 }]}
      >
        {consumptionLabel}
      </Typography>
    </>
  );
};

/**
 * Pairs a size with the handler that fills it. Each text needs its own pair, because their widths
 * differ.
 */
const useSize = () => {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout);
  return [size, onLayout] as const;
};

/**
 * The backdrop is a view of its own so that its opacity doesn't fade the core, and the marker's
 * hidden overflow cuts it to a circle. The line is 2 wide, which is why it starts 1 before the
 * point.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    marker: {
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      width: MARKER_SIDE,
      height: MARKER_SIDE,
      borderRadius: MARKER_SIDE / 2,
      overflow: 'hidden',
    },
    backdrop: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      backgroundColor: theme.colorPrimary,
      opacity: 0.2,
    },
    core: {
      width: CORE_SIDE,
      height: CORE_SIDE,
      borderRadius: CORE_SIDE / 2,
      backgroundColor: theme.colorTextNormal,
    },
    line: {
      position: 'absolute',
      top: 0,
      width: 2,
      height: CHART_HEIGHT,
      backgroundColor: theme.colorTextNormal,
    },
    time: {
      position: 'absolute',
      minWidth: 44,
      padding: theme.spacingXS / 2,
      borderWidth: 1,
      borderColor: theme.colorTextNormal,
      borderRadius: 6,
      backgroundColor: theme.colorBase,
    },
    timeText: { textAlign: 'center' },
    consumption: {
      position: 'absolute',
      bottom: '100%',
      marginBottom: theme.spacingXS / 2,
      // Near the start it covers the label of the value range.
      backgroundColor: theme.colorBase,
    },
  }),
);
