/*
 * Lays its children out in one rounded, clipped View, as a column or a row with optional gaps.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { sharpCorners, type SharpCorners } from './sharpCorners';

export type ItemsGroupProps = ViewProps &
  SharpCorners & {
    direction?: 'column' | 'row';
    rowGap?: number;
    columnGap?: number;
  };

/** Holds rows together as one block with corners of its own. */
export const ItemsGroup = ({
  direction = 'column',
  rowGap = 0,
  columnGap = 0,
  style,
  ...rest
}: ItemsGroupProps) => {
  const styles = useStyles();
  const flow = { flexDirection: direction, rowGap, columnGap };
  // Later styles win: `sharpCorners` follows the group's own radius so that it can override it,
  // and the caller's `style` has the last word.
  return <View {...rest} style={[styles.group, flow, sharpCorners(rest), style]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    group: { overflow: 'hidden', borderRadius: theme.roundnessBorderRadius },
  }),
);
