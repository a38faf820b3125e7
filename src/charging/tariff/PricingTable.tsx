import type { ViewProps } from 'react-native';

import { TableList, type TableListRow } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

type PricingTableProps = ViewProps & { pricingData: TableListRow[] };

/** What a tariff charges for, one price a line. Without a price there is no table. */
export const PricingTable = ({ pricingData, ...rest }: PricingTableProps) => {
  const { theme } = useTheme();
  if (!pricingData.length) return null;
  return <TableList style={{ marginBottom: theme.spacingXS }} {...rest} rows={pricingData} />;
};
