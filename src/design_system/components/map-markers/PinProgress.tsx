import { StyleSheet, View, type ViewProps } from 'react-native';

import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Path } from '@/platform/drawing';

type ProgressBarProps = ViewProps & { percentage: number };

export const ProgressBar = ({ percentage, style, ...rest }: ProgressBarProps) => {
  const styles = useStyles();
  return (
    <View {...rest} style={[styles.bar, style]}>
      <View style={[styles.fill, { width: `${percentage}%` }]} />
    </View>
  );
};

const RADIUS = 23.64;
// The drawing is lower than its view box, in whose middle it stands.
const [TOP, BOTTOM] = [29.6 - RADIUS, 29.6 + RADIUS];

/**
 * Around the pin's head. The share grows from the top to the left: against the countdown's way. The
 * ring itself begins at the top, since a turned drawing in each of hundreds of pins makes a browser's
 * map heavy to move.
 */
export const ProgressCircle = ({ percentage }: { percentage: number }) => {
  const { theme } = useTheme();
  const turn = isRTLEnabled() ? 1 : 0;
  const half = `A${RADIUS} ${RADIUS} 0 0 ${turn} 30`;
  const ring = {
    d: `M30 ${TOP}${half} ${BOTTOM}${half} ${TOP}`,
    strokeWidth: 3.22,
    fill: 'none',
  };
  const length = 2 * Math.PI * RADIUS;
  return (
    <>
      <Path {...ring} stroke={theme.colorDanger} />
      <Path
        {...ring}
        stroke={theme.colorSuccess}
        strokeDasharray={[(length * percentage) / 100, length]}
      />
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: {
      width: 53,
      height: theme.spacingS,
      overflow: 'hidden',
      borderWidth: 5,
      borderTopWidth: 6,
      borderBottomWidth: 6,
      borderColor: theme.color3,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.colorDanger,
    },
    fill: { height: '100%', backgroundColor: theme.colorSuccess },
  }),
);
