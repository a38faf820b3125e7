import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { LayoutAnimation, Platform } from 'react-native';

import { isCluster, type ClusterFeature, type MapFeature, type MapRegion } from '@/backend/map';
import { endWish, useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import type { Identifier, LocationSchema } from '@/platform/backend-client';
import { useStableCallback } from '@/shared/useStableCallback';

import { makeRoomForDrawer } from './regions';
import { useFindLocation } from './useFindLocation';
import { useLocations } from './useLocations';

interface MarkerPressOptions {
  /** What the map shows now. */
  shown: RefObject<MapRegion | undefined>;
  flyTo: (region: MapRegion) => void;
  showLocation: (id: Identifier) => void;
}

/** A cluster opens, a pin shows its location. */
export function useMarkerPress({ shown, flyTo, showLocation }: MarkerPressOptions) {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const findLocation = useFindLocation();
  const { getClusterExpansion, zoomOnCoordinates } = useLocations();
  const { awaited, wishFor } = useWish<MapFeature>();

  function openCluster({ properties }: ClusterFeature, coordinates: number[]) {
    if (!properties.cluster_id || !shown.current) return;
    if (Platform.OS === 'ios') LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    const zoom = getClusterExpansion(properties.cluster_id);
    flyTo(zoomOnCoordinates(coordinates, shown.current, zoom));
  }

  function openPin(location: LocationSchema | undefined, [longitude = 0, latitude = 0]: number[]) {
    if (!location) return showErrorToast(t('common:generic-error.message'));
    if (!shown.current) return;
    const region = { ...shown.current, latitude, longitude };
    flyTo(makeRoomForDrawer(region, !!location.location_image));
    showLocation(location.id);
  }

  const pressMarker = useStableCallback((feature: MapFeature, coordinates: number[]) => {
    endWish();
    if (isCluster(feature)) return openCluster(feature, coordinates);
    const location = findLocation(feature.properties.id);
    if (!(location instanceof Promise)) return openPin(location, coordinates);
    void wishFor(feature, async (signal) => {
      const answer = await location.catch(() => undefined);
      if (!signal.aborted) openPin(answer, coordinates);
    });
  });

  return {
    pressMarker,
    /** The location of the pressed pin is on its way. */
    isReading: !!awaited,
  };
}
