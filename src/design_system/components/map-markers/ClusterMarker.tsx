/*
 * Draws a count on a gradient disc, inside a border and a faint halo. The halo fills the box
 * behind the rest. The box's own style comes after the caller's, so its size of 80 stands.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { themedStyles } from '@/design_system/theme';

import { GradientCircle } from './GradientCircle';

type ClusterMarkerProps = ViewProps & { wrappedPins?: number };

/** Three digits of a heading fill the disc; longer numbers get smaller ones. */
const WIDTH_OF_TEXT = 60;

/** A group of pins on the map, with their number. */
export const ClusterMarker = ({ wrappedPins, style, ...rest }: ClusterMarkerProps) => {
  const styles = useStyles();
  // No number counts as no digits and keeps the heading's size. Four digits get a size of 60 / 4 =
  // 15, five get 12.
  const digits = String(wrappedPins ?? '').length;
  return (
    <View {...rest} style={[style, styles.box]}>
      <View style={[StyleSheet.absoluteFill, styles.halo]} />
      <View style={styles.border}>
        <GradientCircle>
          <Typography
            type="h1"
            allowFontScaling={false}
            style={[styles.count, digits > 3 && { fontSize: WIDTH_OF_TEXT / digits }]}
          >
            {wrappedPins}
          </Typography>
        </GradientCircle>
      </View>
    </View>
  );
};

/**
 * The border's 60 less 5 on each side leaves 50, the width of `GradientCircle`.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: { alignItems: 'center', justifyContent: 'center', width: 80, height: 80 },
    halo: {
      borderRadius: 40,
      backgroundColor: theme.colorPrimary,
      opacity: 0.2,
    },
    border: {
      width: 60,
      height: 60,
      borderWidth: 5,
      borderColor: theme.colorTextNormal,
      borderRadius: 30,
    },
    count: { color: theme.colorTextOnPrimary },
  }),
);
