import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

/** Length of a blink and of a step of endless charging, in milliseconds. */
export const BLINK_TIMEOUT = 600;

type BatterySlotProps = ViewProps & { charged?: boolean; isBlinking?: boolean };

/** A fifth of the battery. */
export const BatterySlot = ({
  charged = false,
  isBlinking = false,
  style,
  ...rest
}: BatterySlotProps) => {
  const styles = useStyles();
  const isLit = useBlink(isBlinking);
  return <View {...rest} style={[styles.slot, (charged || isLit) && styles.filled, style]} />;
};

const useBlink = (isBlinking: boolean) => {
  const [lit, setLit] = useState(false);
  useEffect(() => {
    if (!isBlinking) return;
    const timer = setInterval(() => setLit((wasLit) => !wasLit), BLINK_TIMEOUT);
    return () => {
      clearInterval(timer);
      setLit(false);
    };
  }, [isBlinking]);
  return isBlinking && lit;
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
