/*
 * Draws property rows as a bordered table from plain views. APITable turns each PropertyRow into
 * four strings in the header's order, and Row lays them out, for the header as well. Columns line
 * up because each cell has an equal share of a common width.
 */
import { ScrollView, StyleSheet, Text, View, type ViewProps } from 'react-native';

import { textSide, themedStyles } from '@/design_system/theme';

export interface PropertyRow {
  /**
   * Serves as the row's React key, so two rows of a table can't share it.
   */
  name: string;
  /**
   * Missing or empty, it is shown as "-", like the default.
   */
  options?: string;
  default?: string;
  description: string;
}

type APITableProps = Pick<ViewProps, 'style'> & { propsCells: PropertyRow[] };

/** The properties of a component. */
export const APITable = ({ propsCells, style }: APITableProps) => {
  const styles = useStyles();
  return (
    <View style={style}>
      <ScrollView horizontal contentContainerStyle={styles.scrolled}>
        <View style={styles.table}>
          <Row isHeader cells={['Name', 'Options', 'Default', 'Description']} />
          {propsCells.map((row) => (
            <Row
              key={row.name}
              cells={[row.name, row.options || '-', row.default || '-', row.description]}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

/**
 * Cells are told apart by position, which is steady as they are never reordered.
 */
const Row = ({ cells, isHeader }: { cells: string[]; isHeader?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, isHeader && styles.header]}>
      {cells.map((text, column) => (
        <View key={column} style={styles.cell}>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
};

/**
 * Top and start lines belong to the table, bottom and end lines to the cells, so no line is drawn
 * twice. A new border on one side has to respect that split.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // Narrower columns would break words in the middle; phones scroll.
    scrolled: { width: '100%', minWidth: 680 },
    table: {
      flex: 1,
      backgroundColor: theme.colorBase,
      borderColor: theme.color2,
      borderTopWidth: 2,
      borderStartWidth: 2,
    },
    row: { flexDirection: 'row' },
    header: { height: 40, backgroundColor: theme.color1 },
    cell: {
      flex: 1,
      justifyContent: 'center',
      borderColor: theme.color2,
      borderBottomWidth: 2,
      borderEndWidth: 2,
    },
    text: {
      paddingVertical: theme.spacingXS,
      paddingHorizontal: theme.spacingXS / 2,
      color: theme.colorTextNormal,
      fontFamily: theme.fonts.fontFamilyRegular,
      fontSize: 13,
      fontStyle: 'normal',
      lineHeight: 16,
      textAlign: textSide.start,
    },
  }),
);
