import { StyleSheet, View } from 'react-native';

import { ConnectorBox } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ConnectorTypeEnum } from '@/platform/backend-client';

import { CheckboxArea } from './FilterCheckbox';

export const ConnectorTypesTestID = { Row: 'row', Connector: 'connector' } as const;

const COLUMNS = 4;

interface ConnectorTypesFormProps {
  /** The keys of the plugs that the operator has. */
  available: readonly string[];
  chosen: readonly string[];
  onToggle: (plug: ConnectorTypeEnum) => void;
}

export const ConnectorTypesForm = ({ available, chosen, onToggle }: ConnectorTypesFormProps) => {
  const styles = useStyles();
  const offered = connectorTypes.filter(([key]) => available.includes(key));
  const rows = Array.from({ length: Math.ceil(offered.length / COLUMNS) }, (_, row) =>
    Array.from({ length: COLUMNS }, (_cell, column) => offered[row * COLUMNS + column]),
  );
  return (
    <View style={styles.grid}>
      {rows.map((cells, row) => (
        <View key={row} testID={ConnectorTypesTestID.Row} style={styles.row}>
          {cells.map((cell, column) => {
            if (!cell) return <View key={column} style={styles.cell} />;
            const [key, label] = cell;
            return (
              <CheckboxArea key={key} onPress={() => onToggle(key)} style={styles.cell}>
                <ConnectorBox
                  size="L"
                  hasFilter
                  connectorVariant={key}
                  title={label}
                  filterChecked={chosen.includes(key)}
                  onFilterPress={() => onToggle(key)}
                  testID={ConnectorTypesTestID.Connector}
                  style={styles.box}
                />
              </CheckboxArea>
            );
          })}
        </View>
      ))}
    </View>
  );
};

/** The plugs that can be filtered by, with their names, which are the same everywhere. */
const connectorTypes = [
  [ConnectorTypeEnum.Type1, 'Type 1'],
  [ConnectorTypeEnum.Type2, 'Type 2'],
  [ConnectorTypeEnum.Type3, 'Type 3'],
  [ConnectorTypeEnum.Ccs2, 'CCS 2'],
  [ConnectorTypeEnum.Chademo, 'CHAdeMO'],
  [ConnectorTypeEnum.Schuko, 'Schuko'],
  [ConnectorTypeEnum.Catarc, 'GB/T DC'],
  [ConnectorTypeEnum.GbTAc, 'GB/T AC'],
  [ConnectorTypeEnum.J1772, 'J1772'],
  [ConnectorTypeEnum.Ccs1, 'CCS 1'],
  [ConnectorTypeEnum.Cee16, 'CEE 16'],
  [ConnectorTypeEnum.Cee32, 'CEE 32'],
  [ConnectorTypeEnum.Inductive, 'Inductive'],
  [ConnectorTypeEnum.Avcon, 'AVCON'],
  [ConnectorTypeEnum.Nema520, 'NEMA 5-20'],
  [ConnectorTypeEnum.Nacs, 'NACS'],
  [ConnectorTypeEnum.TypeEFrench, 'Type E'],
  [ConnectorTypeEnum.TypeGBritish, 'Type G'],
  [ConnectorTypeEnum.TypeJSwiss, 'Type J'],
] as const;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    grid: { gap: theme.spacingXS, marginBottom: theme.spacingL },
    row: { flexDirection: 'row', gap: theme.spacingXS },
    // On small phones four of them are narrower than the box wants to be.
    box: { minWidth: 0, paddingHorizontal: theme.spacingXXS },
    cell: { flex: 1 },
  }),
);
