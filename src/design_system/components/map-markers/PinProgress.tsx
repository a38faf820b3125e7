import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Path, Svg } from '@/platform/drawing';

type ProgressBarProps = ViewProps & { percentage: number };

export const ProgressBar = ({ percentage, style, ...rest }: ProgressBarProps) => {
  const styles = useStyles();
  return (
    <View {...rest} style={[styles.bar, style]}>
      <View style={[styles.fill, { width: `${percentage}%` }]} />
    </View>
  );
};

interface ProgressCircleProps {
  percentage: number;
  style?: StyleProp<ViewStyle>;
}

const CIRCUMFERENCE = 88 * Math.PI;

/**
 * The share grows from the top to the left: against the countdown's way. The ring itself begins at
 * the top, since a turned drawing in each of hundreds of pins makes a browser's map heavy to move.
 */
export const ProgressCircle = ({ percentage, style }: ProgressCircleProps) => {
  const { theme } = useTheme();
  const turn = isRTLEnabled() ? 1 : 0;
  const ring = {
    d: `M50 6A44 44 0 0 ${turn} 50 94A44 44 0 0 ${turn} 50 6`,
    strokeWidth: 6,
    fill: 'none',
  };
  return (
    <Svg aria-hidden width={52} height={52} viewBox="0 0 100 100" style={style}>
      <Path {...ring} stroke={theme.colorDanger} />
      <Path
        {...ring}
        stroke={theme.colorSuccess}
        strokeDasharray={[(CIRCUMFERENCE * percentage) / 100, CIRCUMFERENCE]}
      />
    </Svg>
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
