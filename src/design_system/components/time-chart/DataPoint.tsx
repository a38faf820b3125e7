/*
 * Draws a round dot at a given place in its parent.
 */
import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';

const SIDE = 14;

/** A dot on a chart, centred on a point of it. */
export const DataPoint = ({ offsetX, offsetY }: { offsetX: number; offsetY: number }) => {
  const styles = useStyles();
  // The style places the corner of the box, so half a side is taken off: the point 100, 50 puts it
  // at 93, 43.
  return <View style={[styles.dot, { start: offsetX - SIDE / 2, top: offsetY - SIDE / 2 }]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    dot: {
      position: 'absolute',
      width: SIDE,
      height: SIDE,
      borderRadius: SIDE / 2,
      backgroundColor: theme.colorTextNormal,
    },
  }),
);
