/*
 * Draws a bubble with a small tail under it. The bubble holds the plain number, or, when `content`
 * is passed, a bottom cell with one or two cells in a row above it. The tail is made of two border
 * triangles, of which the front one covers all but the edge of the one behind.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Separator } from '@/design_system/components/Separator';
import { Typography } from '@/design_system/components/Typography';
import { themedStyles, useTheme } from '@/design_system/theme';

export interface SliderLabelContent {
  /** Fills the bottom. */
  slot1?: ReactNode;
  /** Stands above it, */
  slot2?: ReactNode;
  /** beside this one. */
  slot3?: ReactNode;
}

interface SliderLabelProps {
  sliderValue: number;
  /**
   * Replaces the number as soon as it is given: even an empty object leads to the slots, and then
   * one empty cell is drawn.
   */
  content?: SliderLabelContent;
}

/** The bubble above a thumb, with a tail that points at it. */
export const SliderLabel = ({ sliderValue, content }: SliderLabelProps) => {
  const styles = useStyles();
  return (
    <View style={styles.label}>
      <View style={styles.bubble}>
        {content ? (
          <Slots {...content} />
        ) : (
          <LabelCell>
            <Typography type="controlSmall" bold>
              {sliderValue}
            </Typography>
          </LabelCell>
        )}
      </View>
      <View style={styles.tail}>
        <View style={styles.tailInside} />
      </View>
    </View>
  );
};

/**
 * The upper row exists only with `slot2`, so a `slot3` without it is not drawn.
 */
const Slots = ({ slot1, slot2, slot3 }: SliderLabelContent) => {
  const styles = useStyles();
  return (
    <>
      {slot2 && (
        <>
          <View style={styles.upperRow}>
            <LabelCell style={styles.upperCell}>{slot2}</LabelCell>
            {slot3 && <LabelCell style={[styles.upperCell, styles.divided]}>{slot3}</LabelCell>}
          </View>
          <Separator />
        </>
      )}
      <LabelCell>{slot1}</LabelCell>
    </>
  );
};

/** A cell of the bubble above a thumb. */
const LabelCell = ({ style, ...rest }: ViewProps) => {
  // The caller's style stands last and can override the padding and the centring.
  const { theme } = useTheme();
  return <View {...rest} style={[{ padding: theme.spacingXS / 2, alignItems: 'center' }, style]} />;
};

/**
 * A box without size shows nothing but its borders. As only the top one gets a colour below, a
 * triangle is left that points down, 8 + 8 = 16 wide and 14 high.
 */
const triangle = {
  width: 0,
  height: 0,
  borderLeftWidth: 8,
  borderRightWidth: 8,
  borderTopWidth: 14,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
};

/**
 * `tailInside` is placed from the inner side of the tail's borders, which is 8 from the left and
 * 14 from the top. So `left: -8` lines the two triangles up, and `top: -17` lifts the front one by
 * 3, which also covers the bubble's border where the tail joins it.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    label: { alignItems: 'center' },
    bubble: {
      minWidth: 50,
      borderWidth: 1,
      borderColor: theme.color3,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color1,
    },
    upperRow: { flexDirection: 'row' },
    upperCell: { flex: 1 },
    divided: { borderStartWidth: 1, borderColor: theme.color3 },
    tail: { ...triangle, borderTopColor: theme.color3 },
    // Lies higher, so that only the edge of the tail is left of its colour.
    tailInside: {
      ...triangle,
      position: 'absolute',
      top: -17,
      left: -8,
      borderTopColor: theme.color1,
    },
  }),
);
