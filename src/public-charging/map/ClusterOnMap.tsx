/*
 * Draws a group of pins as one marker at the group's place, showing how many it wraps. A press
 * hands the feature and its coordinates back to the map.
 */
import { memo } from 'react';

import type { ClusterFeature } from '@/backend/map';
import { ClusterMarker } from '@/design_system/components';
import { MapMarker } from '@/platform/map';

import { MarkerTestID } from './MarkerTestID';
import { untouchable } from './untouchable';

interface ClusterOnMapProps {
  feature: ClusterFeature;
  /**
   * Should keep its identity between renders: memo compares props shallowly, and a new function
   * would draw each cluster again.
   */
  onPress: (feature: ClusterFeature, coordinates: number[]) => void;
}

export const ClusterOnMap = memo(({ feature, onPress }: ClusterOnMapProps) => {
  const { coordinates } = feature.geometry;
  // GeoJSON puts longitude first.
  const [longitude = 0, latitude = 0] = coordinates;
  const { cluster_id, point_count } = feature.properties;
  return (
    <MapMarker
      position={{ latitude, longitude }}
      zIndex={0}
      onPress={() => onPress(feature, coordinates)}
    >
      <ClusterMarker
        testID={`${MarkerTestID.MARKER_PREFIX}cluster-${cluster_id}`}
        wrappedPins={point_count}
        style={untouchable}
      />
    </MapMarker>
  );
});
// The arrow function inside memo has no name of its own for React's tools to show.
ClusterOnMap.displayName = 'ClusterOnMap';
