/*
 * Draws a share as a success-coloured fill over a danger-coloured bar, whose uncovered part shows
 * the rest.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

/**
 * A share of the room within the borders: of 53 points they take 10, so 50 fills 21.5. What goes
 * beyond 100 is cut off.
 */
type ProgressBarProps = ViewProps & { percentage: number };

export const ProgressBar = ({ percentage, style, ...rest }: ProgressBarProps) => {
  const styles = useStyles();
  return (
    <View {...rest} style={[styles.bar, style]}>
      <View style={[styles.fill, { width: `${percentage}%` }]} />
    </View>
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
