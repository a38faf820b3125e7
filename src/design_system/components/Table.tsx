/*
 * Lays a table out as columns side by side in a horizontal scroll view, each column holding its
 * header and then its cell from every row. Row lengths are checked on each render before anything
 * is drawn. The scroll view reports its own width and that of its content, and while the content
 * is wider an arrow lies over the end edge. The first scroll removes that arrow.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { rtlChevronIcon } from '@/design_system/icons';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { hexToRgba } from '@/design_system/theme/hexToRgba';

import { Icon } from './Icon';
import { Typography } from './Typography';

type TableProps = ViewProps & { headers: string[]; rows: string[][] };

/** A table by columns, which scrolls sideways where it is wider than its place. */
export const Table = ({ headers, rows, style, ...rest }: TableProps) => {
  const styles = useStyles();
  // Infinity until the first layout, so that content measured earlier cannot make the hint flash
  // up.
  const [width, setWidth] = useState(Infinity);
  const [contentWidth, setContentWidth] = useState(0);
  // Goes to true on the first scroll and is not set back, so the hint stays away until the table
  // is mounted anew, even if the rows change.
  const [wasScrolled, setWasScrolled] = useState(false);
  // Without headers there are no columns, so nothing of the rows would show and their lengths are
  // not checked.
  if (headers.length) rows.forEach((row) => checkRowLength(row, headers.length));

  // Columns and cells have their position as key, so equal headers or equal rows do not clash.
  // `onContentSizeChange` passes width and height; the setter takes just the width.
  return (
    <View {...rest} style={[styles.table, style]}>
      {/* Keys scroll what can have the focus. */}
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        onScroll={() => setWasScrolled(true)}
        scrollEventThrottle={100}
      >
        {headers.map((header, column) => (
          <View key={column}>
            <Cell isHeader text={header} />
            {rows.map((row, index) => (
              <Cell key={index} text={row[column]} />
            ))}
          </View>
        ))}
      </ScrollView>
      {contentWidth > width && !wasScrolled && <MoreHint />}
    </View>
  );
};

/** Says that the table goes on beyond its edge. */
const MoreHint = () => {
  // Where the theme has no gradient, a plain View stands in and leaves the arrow without a ground
  // of its own.
  const { theme, GradientComponent = View } = useTheme();
  const styles = useStyles();
  // The fade has to run towards the edge where the table goes on, so its two ends swap in a
  // right-to-left layout.
  const [start, end] = isRTLEnabled() ? [1, 0] : [0, 1];
  return (
    <GradientComponent
      // The arrow stands on a plain ground.
      colors={[hexToRgba(theme.color1, 0), theme.color1, theme.color1]}
      start={{ x: start, y: 0 }}
      end={{ x: end, y: 0 }}
      style={styles.more}
    >
      <Icon icon={rtlChevronIcon} size="XS" />
    </GradientComponent>
  );
};

/**
 * Throws for rows that are too short and too long alike, and quotes the row to make it easy to
 * find: two cells under three headers give `["Charging","10:00"]` in the message.
 */
const checkRowLength = (row: string[], length: number) => {
  if (row.length === length) return;
  throw new Error(`Mismatching Table headers and rows for row: ${JSON.stringify(row)}`);
};

/**
 * Values are bold and headers are not; headers are set apart by the muted colour instead.
 */
const Cell = ({ text, isHeader = false }: { text?: string; isHeader?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      <Typography type="bodySmall" bold={!isHeader} style={isHeader && styles.header}>
        {text}
      </Typography>
    </View>
  );
};

/**
 * `more` lies over the scroll view, and `pointerEvents: 'none'` lets a drag that begins on the
 * arrow still reach the table.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    table: {
      flexDirection: 'row',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    cell: { alignItems: 'flex-start', padding: theme.spacingXS },
    more: {
      position: 'absolute',
      end: 0,
      height: '100%',
      width: 40,
      paddingEnd: theme.spacingXXS,
      alignItems: 'flex-end',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    header: { color: theme.colorTextMuted },
  }),
);
