/*
 * Draws one rounded box that turns from its muted ground to the success colour when it is charged
 * or lit by the blink timer; the caller's style comes last and so wins over both.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { useBlink } from './useBlink';

type BatterySlotProps = ViewProps & { charged?: boolean; isBlinking?: boolean };

/** A fifth of the battery. */
export const BatterySlot = ({
  charged = false,
  isBlinking = false,
  style,
  ...rest
}: BatterySlotProps) => {
  const styles = useStyles();
  // A charged slot stays filled through the dark half of a blink, since either condition is
  // enough.
  const isLit = useBlink(isBlinking);
  return <View {...rest} style={[styles.slot, (charged || isLit) && styles.filled, style]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    slot: {
      flexShrink: 1,
      width: 28,
      height: 52,
      borderRadius: 6,
      backgroundColor: theme.color2,
    },
    filled: { backgroundColor: theme.colorSuccess },
  }),
);
