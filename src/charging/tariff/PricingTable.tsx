import type { ViewProps } from 'react-native';

import { TableList } from '@/design_system/components';
import type { TableListRow } from '@/design_system/components/table-list/TableList';
import { useTheme } from '@/design_system/theme';

type PricingTableProps = ViewProps & { pricingData: TableListRow[] };

/** What a tariff charges for, one price a line. Without a price there is no table. */
export const PricingTable = ({ pricingData, ...rest }: PricingTableProps) => {
  const { theme } = useTheme();
  if (!pricingData.length) return null;
  return <TableList style={{ marginBottom: theme.spacingXS }} {...rest} rows={pricingData} />;
};
