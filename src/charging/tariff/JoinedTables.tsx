import { StyleSheet, View } from 'react-native';

import {
  ItemsGroup,
  Typography,
  type ItemsGroupProps,
  type TableListRow,
} from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

import { PricingTable } from './PricingTable';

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

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    block: { marginBottom: theme.spacingXS },
    band: { padding: theme.spacingXS, backgroundColor: theme.color2 },
    table: { borderRadius: 0 },
  }),
);
