/*
 * Draws one cluster or one pin as a marker on the map, each memoised so that a new render of the
 * whole list can pass over those that stay as they are. Both read their position from the
 * feature's geometry, and a press hands the feature back with its raw coordinates. Pins get the
 * higher zIndex, so they lie over clusters. A pin decides by a comparison of its own whether to
 * draw again, and it reports a loaded picture under the look key that it was given.
 */
import { memo } from 'react';
import type { ViewProps } from 'react-native';

import type { ClusterFeature, PinFeature } from '@/backend/map';
import { pinMarkerProgressType, PinProgressType } from '@/core/theme/themeConfiguration';
import { ClusterMarker, PinMarker } from '@/design_system/components';
import { Path, Svg } from '@/platform/drawing';
import { MapMarker } from '@/platform/map';

import { LocationCallout } from './LocationCallout';

const MarkerTestID = { MARKER_PREFIX: 'marker-' } as const;

/** Touches are the marker's own. Its drawing must stay one view, of which phones take a picture. */
const drawing: ViewProps = { collapsable: false, style: { pointerEvents: 'none' } };

interface ClusterOnMapProps {
  feature: ClusterFeature;
  /**
   * The coordinates go out as they stand in the geometry, longitude first.
   */
  onPress: (feature: ClusterFeature, coordinates: number[]) => void;
}

/**
 * With memo's plain comparison a new feature object is enough to draw a cluster again, even if its
 * content is the same. Pins are compared more closely.
 */
export const ClusterOnMap = memo(({ feature, onPress }: ClusterOnMapProps) => {
  const { coordinates } = feature.geometry;
  // The geometry has longitude first: [4.9, 52.3] becomes latitude 52.3 and longitude 4.9. A
  // missing number becomes 0.
  const [longitude = 0, latitude = 0] = coordinates;
  const { cluster_id, point_count } = feature.properties;
  return (
    <MapMarker
      position={{ latitude, longitude }}
      zIndex={0}
      accessibilityLabel={String(point_count)}
      onPress={() => onPress(feature, coordinates)}
    >
      <ClusterMarker
        testID={`${MarkerTestID.MARKER_PREFIX}cluster-${cluster_id}`}
        wrappedPins={point_count}
        {...drawing}
      />
    </MapMarker>
  );
});
// The arrow function within memo has no name of its own that developer tools could show.
ClusterOnMap.displayName = 'ClusterOnMap';

interface PinOnMapProps {
  feature: PinFeature;
  /** Told with the image, once that is there. */
  lookKey: string;
  currentType?: 'AC' | 'DC' | 'AC/DC';
  /**
   * Left undefined where the availability of pins is switched off or their counts can't be read.
   */
  percentage?: number;
  /** The operator's own, in place of the bolt. */
  pinImage?: string;
  name?: string;
  photo?: string | null;
  onPress: (feature: PinFeature, coordinates: number[]) => void;
  /**
   * Called only for a pin that has a pinImage. It must stay the same function between renders, as
   * the comparison of pins includes it.
   */
  onImageLoaded: (lookKey: string, image: string) => void;
}

/**
 * Made once for all pins, so that each render passes on the very same element.
 */
const bolt = (
  <Svg viewBox="0 0 448 512" style={{ overflow: 'visible' }}>
    <Path d="M296 8 72 288a16 16 0 0 0 13 26h106l-39 174a14 14 0 0 0 25 12l220-282a16 16 0 0 0-13-26H275L320 21A14 14 0 0 0 296 8Z" />
  </Svg>
);
/**
 * Whatever the theme says other than circle is drawn as a bar.
 */
const progressType =
  pinMarkerProgressType === PinProgressType.circle ? PinProgressType.circle : PinProgressType.bar;

const Pin = (props: PinOnMapProps) => {
  const { feature, lookKey, currentType, percentage, pinImage, name, photo } = props;
  const { coordinates } = feature.geometry;
  const [longitude = 0, latitude = 0] = coordinates;
  return (
    <MapMarker
      position={{ latitude, longitude }}
      zIndex={1}
      // What can be read on it belongs to its name, for those who press it by voice.
      accessibilityLabel={[name, currentType].filter(Boolean).join(', ')}
      callout={photo && <LocationCallout imageUri={photo} />}
      onPress={() => props.onPress(feature, coordinates)}
    >
      <PinMarker
        testID={`${MarkerTestID.MARKER_PREFIX}pin-${feature.properties.id}`}
        externalSVG={bolt}
        {...drawing}
        acDc={currentType}
        progressType={progressType}
        progressPercentage={percentage}
        pinImageUrl={pinImage}
        onImageLoaded={() => pinImage && props.onImageLoaded(lookKey, pinImage)}
      />
    </MapMarker>
  );
};

/** Each load of pins brings new records of the same pins. */
const areEqual = (previous: PinOnMapProps, next: PinOnMapProps) =>
  previous.feature.geometry.coordinates.every(
    (degrees, axis) => degrees === next.feature.geometry.coordinates[axis],
  ) &&
  (Object.keys(next) as (keyof PinOnMapProps)[]).every(
    (name) => name === 'feature' || previous[name] === next[name],
  );

/**
 * While the coordinates and the other props are equal, the pin keeps its last render. A press then
 * hands out the feature of that render, not the record that was loaded since.
 */
export const PinOnMap = memo(Pin, areEqual);
