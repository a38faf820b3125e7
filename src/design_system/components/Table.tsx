import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { Typography } from './Typography';

type TableProps = ViewProps & { headers: string[]; rows: string[][] };

/** A table by columns, which scrolls sideways where it is wider than its place. */
export const Table = ({ headers, rows, style, ...rest }: TableProps) => {
  const styles = useStyles();
  if (headers.length) rows.forEach((row) => checkRowLength(row, headers.length));

  return (
    <View {...rest} style={[styles.table, style]}>
      {/* Keys scroll what can have the focus. */}
      <ScrollView horizontal tabIndex={0}>
        {headers.map((header, column) => (
          <View key={column}>
            <Cell isHeader text={header} />
            {rows.map((row, index) => (
              <Cell key={index} text={row[column]} />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const checkRowLength = (row: string[], length: number) => {
  if (row.length === length) return;
  throw new Error(`Mismatching Table headers and rows for row: ${JSON.stringify(row)}`);
};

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

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    table: {
      flexDirection: 'row',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    cell: { alignItems: 'flex-start', padding: theme.spacingXS },
    header: { color: theme.colorTextMuted },
  }),
);
