/*
 * Draws a list of rows, each with a header at the start and a bold text at the end. The rows come
 * in ready made, and each can bring styles of its own that are applied after the shared ones.
 */
import type { ReactElement } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { textSide, themedStyles } from '@/design_system/theme';

import { Typography } from './Typography';

export interface TableListRow {
  /**
   * A string is set in the small body style; an element is drawn as it is, and then `headerStyle`
   * has no effect.
   */
  header: string | ReactElement;
  /**
   * May be left out; an empty text element is still drawn in its place.
   */
  text?: string;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

type TableListProps = ViewProps & { rows: TableListRow[] };

/** Names with their values, one pair a line. */
export const TableList = ({ rows, style, ...rest }: TableListProps) => {
  const styles = useStyles();
  // Rows have their position as key, so two rows with the same header are fine. State inside a
  // header element stays with the position, not with the row, when rows are reordered.
  return (
    <View {...rest} style={[styles.list, style]}>
      {rows.map((row, index) => (
        <View key={index} style={[styles.row, row.style]}>
          {typeof row.header === 'string' ? (
            <Typography type="bodySmall" style={[styles.header, row.headerStyle]}>
              {row.header}
            </Typography>
          ) : (
            row.header
          )}
          <Typography type="bodySmall" bold style={[styles.text, row.textStyle]}>
            {row.text}
          </Typography>
        </View>
      ))}
    </View>
  );
};

/**
 * Both texts may shrink, so a long one wraps instead of pushing the other out. The value also
 * grows, which lets its alignment reach the end of the row.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    list: {
      width: '100%',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    row: { flexDirection: 'row', justifyContent: 'space-between', padding: theme.spacingXS },
    // Two long texts share the line.
    header: { flexShrink: 1, marginEnd: theme.spacingXS },
    text: { flexGrow: 1, flexShrink: 1, textAlign: textSide.end },
  }),
);
