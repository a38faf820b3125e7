import { memo, useLayoutEffect, type RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { findOwnCar } from '@/backend/session/charges';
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
import { useRooms, type EvseViews } from './useRooms';
import { ZoneEvse } from './ZoneEvse';
import { ZoneTitle } from './ZoneTitle';

interface ZonesProps extends ViewProps {
  locationId: Identifier;
  zones: ZoneSchema[];
  /** The driver sees them, or can scroll there. */
  isExpanded: boolean;
  viewRecordRef: RefObject<EvseViews>;
  zonesRef: RefObject<View | null>;
  /** All of them are in their places. */
  onPlaced: () => void;
}

/** The charging points of a location, those first that concern the driver most. */
export const Zones = memo(function Zones({
  locationId,
  zones,
  isExpanded,
  viewRecordRef,
  zonesRef,
  onPlaced,
  ...rest
}: ZonesProps) {
  const styles = useStyles();
  const { openEvse, openingId, driver } = useOpenEvse(locationId);
  const evsesOfZones = zones.map(({ evses }) => sortEvses(evses, driver));
  const { viewsRef, arePlaced, roomOf, onFocus } = useRooms(evsesOfZones.flat(), isExpanded);
  useLayoutEffect(() => {
    viewRecordRef.current = arePlaced ? viewsRef.current : {};
    if (isExpanded && arePlaced) onPlaced();
  }, [isExpanded, arePlaced, viewsRef, viewRecordRef, onPlaced]);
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
                room={roomOf(evse)}
                isLoading={openingId === evse.id}
                disabled={openingId !== undefined}
                viewsRef={viewsRef}
                onFocus={onFocus}
                onOpen={openEvse}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
});

/** What concerns the driver most comes first: the lowest score. */
function getEvseStatusScore(evse: EVSESchema, driver: DriverState) {
  if (isOwnSession(evse, driver) || findOwnCar(evse, driver.carsOnCable)) return -4;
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
