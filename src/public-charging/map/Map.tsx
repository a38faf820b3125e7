/*
 * Joins the map's hooks to the device map. A start position leads to an opening, and each region
 * that the map settles on goes through handleRegion to the visible pins, from there to clusters,
 * and then to the locations fetched for them and the markers drawn. Presses take the other way: a
 * marker press may fly the map or hand a location id to the owner. The hooks feed one another, so
 * their order in the component matters.
 */
import { useDeferredValue, useEffect, useMemo, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  selectCurrentFavoritePinLocation,
  selectPins,
  type MapFeature,
  type MapRegion,
} from '@/backend/map';
import { usePushNotifications } from '@/backend/push-notifications/usePushNotifications';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { useThemeInForce } from '@/core/theme/useThemeInForce';
import { ThemeEnum, type Identifier } from '@/platform/backend-client';
import type { Position } from '@/platform/location';
import { DeviceMap, type MapHandle } from '@/platform/map';
import { LoadingProgressBar } from '@/shared/LoadingProgressBar';

import { ConnectionAlert } from './ConnectionAlert';
import { MapBottomAlerts } from './MapBottomAlerts';
import { darkMapStyle, lightMapStyle } from './mapStyles';
import { PinMarkers } from './PinMarkers';
import { keepNearest, standApart } from './pinRules';
import { TypingCover } from './TypingCover';
import { useFetchVisiblePinLocations } from './useFetchVisiblePinLocations';
import { useFlights } from './useFlights';
import { useLocations } from './useLocations';
import { useMarkerPress } from './useMarkerPress';
import { useOpening } from './useOpening';
import { useStartPosition } from './useStartPosition';
import { useVisiblePins } from './useVisiblePins';

interface MapProps {
  currentUserPosition?: Position;
  onUserPositionChange: (position: Position) => void;
  onMarkerPress: (locationId: Identifier) => void;
  /** The map has left for a place that the driver searched for. */
  onPlaceShown: () => void;
}

/** Where the charge points are. Whoever shows it holds the driver's position. */
export const Map = ({
  currentUserPosition,
  onUserPositionChange,
  onMarkerPress,
  onPlaceShown,
}: MapProps) => {
  const map = useRef<MapHandle>(null);
  // A ref, as writing it draws nothing anew; the marker press gets the ref itself and so can read
  // the latest region when it happens.
  const shown = useRef<MapRegion>(undefined);
  const customMapStyle = useMapStyle();

  const start = useStartPosition(currentUserPosition, onUserPositionChange);
  const flights = useFlights({ map, showLocation: onMarkerPress, onPlaceShown });
  // Held back until there is a start position.
  usePushQuestion(!!start);
  const opening = useOpening({ map, start, hasLeft: flights.hasLeft });
  const { region, isLoading, showRegion } = useVisiblePins(opening);
  const clusters = useClusters(region);
  // Gets the same clusters as the markers, so locations are fetched for what is drawn, after
  // limiting and thinning out.
  const { locations } = useFetchVisiblePinLocations(clusters);
  const marker = useMarkerPress({ shown, flyTo: flights.flyTo, showLocation: onMarkerPress });

  const handleRegion = (next: MapRegion, isDrag: boolean) => {
    // Written before showRegion, so that the ref is up to date by the time the new region causes a
    // render.
    shown.current = next;
    showRegion(next, isDrag);
  };

  return (
    <View style={styles.fill}>
      {(isLoading || marker.isReading || flights.isSearching) && <LoadingProgressBar />}
      <ConnectionAlert />
      <MapBottomAlerts />
      <DeviceMap
        ref={map}
        style={StyleSheet.absoluteFill}
        customMapStyle={customMapStyle}
        onDrag={flights.handleDrag}
        onRegionChangeComplete={handleRegion}
        onPress={Keyboard.dismiss}
      >
        <PinMarkers clusters={clusters} locations={locations} onMarkerPress={marker.pressMarker} />
      </DeviceMap>
      <TypingCover />
    </View>
  );
};

function useMapStyle() {
  const isDark = useThemeInForce() === ThemeEnum.DARK;
  // Missing settings count as false.
  const isPoiEnabled = !!useSettings().features?.pins?.isPoiEnabled;
  // Keeps one style object until the theme or the setting changes; the component also renders for
  // each new driver position.
  return useMemo(
    () => (isDark ? darkMapStyle : lightMapStyle)(isPoiEnabled),
    [isDark, isPoiEnabled],
  );
}

/** Asks the driver once whether he wants messages. */
function usePushQuestion(hasPosition: boolean) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { requestPermission } = usePushNotifications();
  useEffect(() => {
    // Needs both a signed-in driver and a position, whichever comes last. Nothing here waits for
    // the answer.
    if (isAuthenticated && hasPosition) void requestPermission();
  }, [isAuthenticated, hasPosition, requestPermission]);
}

/** What the markers draw. It follows the pins in the store, which the cluster index holds too. */
function useClusters(region?: MapRegion): MapFeature[] {
  const { getClusteredLocations } = useLocations();
  // Just the length is read below, yet the array has to stay among the memo's dependencies:
  // getClusteredLocations isn't given the pins, so new ones would otherwise not show until the
  // region changed.
  const pins = useAppSelector(selectPins);
  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  const { isGroupingEnabled, pinsLimit } = useSettings().features?.pins ?? {};
  const clusters = useMemo(() => {
    // A chosen favourite stands alone on the map, even before there are pins or a region.
    if (favorite) return [favorite.pin];
    if (!pins.length || !region) return [];
    const features = getClusteredLocations(region, !!isGroupingEnabled);
    // The limit comes first, so that sorting and spacing work on fewer features. Of latitudes 52.4
    // and 48.1 the comparison gives 48.1 - 52.4, below zero, so the northern one comes first and
    // the southern one is drawn later.
    return standApart(keepNearest(features, region, pinsLimit).sort(fromNorthToSouth));
  }, [favorite, pins, region, isGroupingEnabled, pinsLimit, getClusteredLocations]);
  // Hundreds of new markers give way to the driver's finger.
  return useDeferredValue(clusters);
}

/**
 * What stands further down covers what it overlaps. In an order that each region changed, hundreds of
 * markers would leave the map and come back: a dragged one would wait for that, and an iPhone's lose some.
 */
const fromNorthToSouth = (one: MapFeature, other: MapFeature) =>
  other.geometry.coordinates[1]! - one.geometry.coordinates[1]! ||
  one.geometry.coordinates[0]! - other.geometry.coordinates[0]! ||
  getPinId(one) - getPinId(other);

/**
 * The last tie-break, for pins at the very same point. Features without an id count as 0, and as
 * the sort is stable, two of those keep the order they came in.
 */
const getPinId = ({ properties }: MapFeature) => ('id' in properties ? Number(properties.id) : 0);

const styles = StyleSheet.create({ fill: { flex: 1 } });
