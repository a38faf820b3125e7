/*
 * Draws a value in large bold type with an optional small text, either beside it or centred below
 * it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';

interface SliderSlotValueProps extends ViewProps {
  value: string | number;
  /** A small text after the value, such as its unit. */
  postfix?: string;
  /**
   * Puts the postfix under the value; the gap at its start is then left out, since it would push
   * the text off centre.
   */
  isVertical?: boolean;
}

/** A value for the bubble above a slider's thumb. */
export const SliderSlotValue = ({
  value,
  postfix,
  isVertical = false,
  style,
  ...rest
}: SliderSlotValueProps) => {
  const { theme } = useTheme();
  // The `!!` makes an empty postfix false, because React Native takes no bare string directly
  // inside a View.
  return (
    <View {...rest} style={[isVertical ? styles.column : styles.row, style]}>
      <Typography type="controlLarge" bold>
        {value}
      </Typography>
      {!!postfix && (
        <Typography type="tiny" style={!isVertical && { marginStart: theme.spacingXS / 2 }}>
          {postfix}
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'baseline' },
});
