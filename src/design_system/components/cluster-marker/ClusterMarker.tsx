/*
 * Draws a count in a bordered gradient circle over a wider translucent disc, with colours from the
 * theme.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { GradientCircle } from '@/design_system/components/gradient-circle/GradientCircle';
import { Typography } from '@/design_system/components/typography';
import { themedStyles } from '@/design_system/theme';

export type ClusterMarkerProps = ViewProps & { wrappedPins?: number };

/** A group of pins on the map, with their number. */
export const ClusterMarker = ({ wrappedPins, style, ...rest }: ClusterMarkerProps) => {
  const styles = useStyles();
  // The box style comes last, so a caller's style can place the marker but not override its width,
  // height or centring.
  return (
    <View {...rest} style={[style, styles.box]}>
      <View style={[StyleSheet.absoluteFill, styles.halo]} />
      <View style={styles.border}>
        <GradientCircle>
          <Typography type="h1" allowFontScaling={false} style={styles.count}>
            {wrappedPins}
          </Typography>
        </GradientCircle>
      </View>
    </View>
  );
};

/**
 * Each radius is half its side, 80 / 2 and 60 / 2, which makes circles. The halo shows 10 wide
 * around the border, whose own 5 leave 50 across for the gradient.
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
