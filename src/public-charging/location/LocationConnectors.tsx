import { StyleSheet, View } from 'react-native';

import { ConnectorBox } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import { formatPower } from '@/shared/numbers/formatPower';

import { getConnectorsForLocation, type LocationConnector } from './connectors';

export const BOTTOM_DRAWER_HEADER_CONNECTORS_LIMIT = 3;

interface LocationConnectorsProps {
  location: LocationSchema;
  /** Gets the id of an EVSE that has the pressed connector. */
  onPress?: (evseId: number) => void;
}

/** The kinds of connectors that a location has; those that nobody can use now are pale. */
export const LocationConnectors = ({ location, onPress }: LocationConnectorsProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {getConnectorsForLocation(location, BOTTOM_DRAWER_HEADER_CONNECTORS_LIMIT).map(
        ({ connector, evse, isEvseAvailable }, index) => (
          <ConnectorBox
            key={`${evse.identifier} ${index}`}
            size="L"
            sharpBorder
            connectorVariant={connector.icon ?? undefined}
            title={connector.name ?? ''}
            details={describePower(evse)}
            onPress={onPress && (() => onPress(Number(evse.id)))}
            style={[styles.tile, !isEvseAvailable && styles.inUse]}
          />
        ),
      )}
    </View>
  );
};

const describePower = ({ maxPower, currentType }: LocationConnector['evse']) =>
  maxPower && currentType ? formatPower(maxPower, currentType) : undefined;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: theme.spacingItemsGroup,
      marginBottom: theme.spacingItemsGroup,
    },
    tile: { flex: 1, width: 'auto' },
    // Paler, and nobody could read it in the sun.
    inUse: { opacity: 0.6 },
  }),
);
