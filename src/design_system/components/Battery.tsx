/*
 * Draws a charge as text and as five slots of 20 per cent each. toNumber settles first whether
 * there is a usable charge; useChargeLevel turns it into the number of full slots and the slot
 * that blinks, and a slot gets its blinking from useBlink. Without a usable charge the percentage
 * is left out and the same slots show the endless run.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { Typography } from './Typography';
import { useBlink, useChargeLevel } from './useChargeLevel';

type BatteryProps = ViewProps & {
  /** In per cent. Without it the battery shows endless charging. */
  chargePercentage?: number | string | null;
  sharpBorder?: boolean;
};

/**
 * Counted from 1, so that a level of 0 fills no slot and a level of 2 fills slots 1 and 2.
 */
const SLOTS = [1, 2, 3, 4, 5];

/** A car battery of five slots with its charge. */
export const Battery = ({
  chargePercentage,
  sharpBorder = false,
  style,
  ...rest
}: BatteryProps) => {
  const styles = useStyles();
  const charge = toNumber(chargePercentage);
  const { level, blinking } = useChargeLevel(charge);
  return (
    <View {...rest} style={[styles.box, sharpBorder && styles.sharp, style]}>
      {charge !== undefined && (
        <Typography allowFontScaling={false} style={styles.percentage}>
          {chargePercentage}%
        </Typography>
      )}
      <View style={styles.body}>
        {SLOTS.map((slot) => (
          <BatterySlot key={slot} charged={slot <= level} isBlinking={slot === blinking} />
        ))}
      </View>
      <View style={styles.terminal} />
    </View>
  );
};

/**
 * Number('') is 0, so without the check on the text a missing charge would pass for an empty
 * battery. '42' gives 42, and 0 stays 0 because the text '0' is truthy; 'unknown' gives NaN and so
 * undefined.
 */
const toNumber = (value?: number | string | null) => {
  const text = String(value ?? '').trim();
  const number = Number(text);
  return text && !Number.isNaN(number) ? number : undefined;
};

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

/**
 * The body's width of 168 is just enough for five slots of 28, four gaps of 4, padding of 2 × 4
 * and borders of 2 × 2. When the body has to give way, the slots shrink with it.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: 88,
      paddingHorizontal: theme.spacingXS,
      borderRadius: 8,
      backgroundColor: theme.color1,
    },
    sharp: { borderRadius: 0 },
    percentage: {
      marginEnd: theme.spacingXS,
      fontFamily: theme.fonts.fontFamilyExtraBold,
      fontSize: 50,
      lineHeight: 60,
    },
    body: {
      // Gives way to a large text on a narrow phone.
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      width: 168,
      height: 64,
      paddingHorizontal: 4,
      borderWidth: 2,
      borderColor: theme.colorTextMuted,
      borderRadius: theme.roundnessBorderRadius,
    },
    terminal: {
      width: 7,
      height: 23,
      borderTopEndRadius: 8,
      borderBottomEndRadius: 8,
      backgroundColor: theme.colorTextMuted,
    },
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
