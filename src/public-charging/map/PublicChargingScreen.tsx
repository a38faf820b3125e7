/*
 * Joins the map with the drawer that tells about a location. A pressed marker goes to
 * showLocation, the drawer hook then gives the location's ID, and the details looked up by that ID
 * fill the drawer's header and content. The user's position comes from the map and is kept here,
 * since the header needs it as well. When the map shows a place, the drawer closes.
 */
import { useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { useLocationDetails } from '@/charging/rules';
import { useSettings } from '@/core/settings/useSettings';
import { BottomDrawer } from '@/design_system/components';
import type { Position } from '@/platform/location';

import { BottomDrawerContent } from '../location-drawer/BottomDrawerContent';
import { BottomDrawerHeader } from '../location-drawer/BottomDrawerHeader';
import { AT_HEADER, useLocationDrawer } from '../location-drawer/useLocationDrawer';
import { Map } from './Map';

/** The map, and over it a drawer about the location whose pin was pressed. */
export const PublicChargingScreen = () => {
  // Stays undefined until the map reports a position; the header is given null until then.
  const [userPosition, setUserPosition] = useState<Position>();
  const { drawerRef, sheetRef, scrollViewRef, topRef, zonesRef, viewRecordRef, ...drawer } =
    useLocationDrawer();
  const { locationId, snapIndex, onSnap, showEvse, showLocation } = drawer;
  // The second argument turns true as soon as the drawer stands at its header or higher.
  const { locationDetails: location } = useLocationDetails(locationId, snapIndex >= AT_HEADER);
  const { isDirectEvseListingEnabled } = useSettings().features?.pins ?? {};
  // Where the drawer opens with its header alone, what lies below the screen's edge is drawn after it.
  const lateLocation = useDeferredValue(location);
  // With the direct listing, header and content change in the same render. Otherwise the header
  // comes first and the content follows in a later render that can be interrupted, so for a moment
  // it may still be that of the location before.
  const locationBelow = isDirectEvseListingEnabled ? location : lateLocation;
  return (
    <>
      <Map
        currentUserPosition={userPosition}
        onUserPositionChange={setUserPosition}
        onMarkerPress={showLocation}
        onPlaceShown={() => drawerRef.current?.close()}
      />
      <BottomDrawer
        bottomDrawerRef={drawerRef}
        sheetRef={sheetRef}
        scrollViewRef={scrollViewRef}
        setSnapIndex={onSnap}
        aria-label={location?.name}
        mainContent={
          location && (
            <View ref={topRef}>
              <BottomDrawerHeader
                location={location}
                userPosition={userPosition ?? null}
                onConnectorPress={showEvse}
                showArrow={snapIndex === AT_HEADER}
              />
            </View>
          )
        }
        additionalContent={
          locationBelow && (
            <BottomDrawerContent
              location={locationBelow}
              isExpanded={snapIndex > AT_HEADER}
              viewRecordRef={viewRecordRef}
              zonesRef={zonesRef}
              onPlaced={drawer.reveal}
            />
          )
        }
      />
    </>
  );
};
