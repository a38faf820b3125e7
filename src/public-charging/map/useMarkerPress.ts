import { useRef, useState, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { LayoutAnimation, Platform } from 'react-native';

import {
  isCluster,
  type ClusterFeature,
  type MapFeature,
  type MapRegion,
  type PinFeature,
} from '@/backend/map';
import { useToast } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import type { MapHandle } from '@/platform/map';

import { makeRoomForDrawer } from './regions';
import { useFindLocation } from './useFindLocation';
import { useLocations } from './useLocations';
import { useStableCallback } from './useStableCallback';

interface MarkerPressOptions {
  map: RefObject<MapHandle | null>;
  /** What the map shows now. */
  shown: RefObject<MapRegion | undefined>;
  showLocation: (id: Identifier) => void;
}

/** A cluster opens, a pin shows its location. */
export function useMarkerPress({ map, shown, showLocation }: MarkerPressOptions) {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const findLocation = useFindLocation();
  const { getClusterExpansion, zoomOnCoordinates } = useLocations();
  /** The driver waits for what the next movement brings. */
  const isPressed = useRef(false);
  const lastPressed = useRef<MapFeature>(undefined);
  const [isReading, setIsReading] = useState(false);

  function openCluster({ properties }: ClusterFeature, coordinates: number[]) {
    if (!properties.cluster_id || !shown.current) return;
    if (Platform.OS === 'ios') LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    const zoom = getClusterExpansion(properties.cluster_id);
    map.current?.animateToRegion(zoomOnCoordinates(coordinates, shown.current, zoom));
  }

  async function openPin(pin: PinFeature, [longitude = 0, latitude = 0]: number[]) {
    const found = findLocation(pin.properties.id);
    setIsReading(found instanceof Promise);
    const location = await Promise.resolve(found).catch(() => undefined);
    if (pin !== lastPressed.current) return;
    setIsReading(false);
    if (!location) return showErrorToast(t('common:generic-error.message'));
    if (!map.current || !shown.current) return;
    map.current.animateToRegion(makeRoomForDrawer({ ...shown.current, latitude, longitude }));
    showLocation(location.id);
  }

  const pressMarker = useStableCallback((feature: MapFeature, coordinates: number[]) => {
    isPressed.current = true;
    lastPressed.current = feature;
    setIsReading(false);
    if (isCluster(feature)) openCluster(feature, coordinates);
    else void openPin(feature, coordinates);
  });

  return {
    pressMarker,
    /** The location of the pressed pin is on its way. */
    isReading,
    /** Whether a marker was pressed since the last time that this was asked. */
    takePress() {
      const wasPressed = isPressed.current;
      isPressed.current = false;
      return wasPressed;
    },
  };
}
