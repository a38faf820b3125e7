import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import {
  ItemsGroup,
  TableList,
  Typography,
  type ItemsGroupProps,
  type TableListRow,
} from '@/design_system/components';
import { themedStyles, useTheme } from '@/design_system/theme';

type PricingTableProps = ViewProps & { pricingData: TableListRow[] };

/** What a tariff charges for, one price a line. Without a price there is no table. */
export const PricingTable = ({ pricingData, ...rest }: PricingTableProps) => {
  const { theme } = useTheme();
  if (!pricingData.length) return null;
  return <TableList style={{ marginBottom: theme.spacingXS }} {...rest} rows={pricingData} />;
};

/** Tables that form one block: only its outer corners are round. */
export const JoinedTables = (props: ItemsGroupProps) => {
  const styles = useStyles();
  return <ItemsGroup {...props} style={styles.block} />;
};

/** A table of the block, under a heading where it needs one. Without rows it isn't there. */
export const JoinedTable = ({ title, rows }: { title?: string; rows: TableListRow[] }) => {
  const styles = useStyles();
  if (!rows.length) return null;
  return (
    <>
      {!!title && (
        <View style={styles.band}>
          <Typography type="bodySmall" bold role="heading">
            {title}
          </Typography>
        </View>
      )}
      <PricingTable pricingData={rows} style={styles.table} />
    </>
  );
};

interface RowHeaderProps {
  children: ReactNode;
  /** Stands below, such as when the price applies. */
  detail?: ReactNode;
}

/** The name of a price that needs more than a plain text. */
export const RowHeader = ({ children, detail }: RowHeaderProps) => {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Typography type="bodySmall">{children}</Typography>
      {!!detail && <Typography type="bodySmall">{detail}</Typography>}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    block: { marginBottom: theme.spacingXS },
    band: { padding: theme.spacingXS, backgroundColor: theme.color2 },
    table: { borderRadius: 0 },
    header: { flexShrink: 1, marginEnd: theme.spacingXS },
  }),
);
