import { memo, startTransition, useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import {
  isOutOfService,
  isOwnReservation,
  isOwnSession,
  type DriverState,
} from '@/charging/rules/evseRules';
import { themedStyles } from '@/design_system/theme';
import {
  EVSEStatusEnum,
  type EVSESchema,
  type Identifier,
  type ZoneSchema,
} from '@/platform/backend-client';

import { useOpenEvse } from './useOpenEvse';
import { ZoneEvse, type EvseViews } from './ZoneEvse';
import { ZoneTitle } from './ZoneTitle';

interface ZonesProps extends ViewProps {
  locationId: Identifier;
  zones: ZoneSchema[];
  /** The driver sees them, or can scroll there. */
  isExpanded: boolean;
  viewRecordRef: RefObject<EvseViews>;
  zonesRef: RefObject<View | null>;
  /** Some more of them are in their places. */
  onDrawn: () => void;
}

/** The charging points of a location, those first that concern the driver most. */
export const Zones = memo(function Zones({
  locationId,
  zones,
  isExpanded,
  viewRecordRef,
  zonesRef,
  onDrawn,
  ...rest
}: ZonesProps) {
  const styles = useStyles();
  const { openEvse, openingId, driver } = useOpenEvse(locationId);
  const evsesOfZones = zones.map(({ evses }) => sortEvses(evses, driver));
  const isDrawn = useDrawn(evsesOfZones.flat(), isExpanded, onDrawn);
  return (
    <View {...rest} ref={zonesRef}>
      {zones.map(({ title, description }, index) => (
        <View key={index} style={index > 0 && styles.zone}>
          {(title || description) && <ZoneTitle title={title} description={description} />}
          <View style={styles.evses}>
            {evsesOfZones[index]!.map((evse) => (
              <ZoneEvse
                key={evse.id}
                evse={evse}
                isWaiting={!isDrawn(evse)}
                isLoading={openingId === evse.id}
                disabled={openingId !== undefined}
                viewRecordRef={viewRecordRef}
                onOpen={openEvse}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
});

const FULL_SCREEN = 8;

/** A large location opens as fast as a small one: the cards that fill a screen come first, the others bit by bit. */
function useDrawn(evses: EVSESchema[], isExpanded: boolean, onDrawn: () => void) {
  const [count, setCount] = useState(FULL_SCREEN);
  const isDue = isExpanded && count < evses.length;
  useEffect(() => {
    if (isExpanded) onDrawn();
  }, [isExpanded, count, onDrawn]);
  useEffect(() => {
    if (isDue) startTransition(() => setCount(count + FULL_SCREEN));
  }, [isDue, count]);
  const drawn = new Set(evses.slice(0, count));
  return (evse: EVSESchema) => drawn.has(evse);
}

/** What concerns the driver most comes first: the lowest score. */
function getEvseStatusScore(evse: EVSESchema, driver: DriverState) {
  if (isOwnSession(evse, driver)) return -4;
  if (isOwnReservation(evse, driver)) return -3;
  if (evse.isAvailable && evse.status === EVSEStatusEnum.Available) return -2;
  return isOutOfService(evse) ? -1 : 0;
}

const sortEvses = (evses: EVSESchema[], driver: DriverState) =>
  [...evses].sort(
    (one, other) => getEvseStatusScore(one, driver) - getEvseStatusScore(other, driver),
  );

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    zone: { marginTop: theme.spacingM },
    evses: { gap: theme.spacingS },
  }),
);
