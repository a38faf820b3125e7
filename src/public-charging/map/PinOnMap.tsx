/*
 * Draws one pin as a marker, with the callout among its children if the location has a photo. The
 * comparison given to memo keeps the last render as long as the position text and the other props
 * are the same, whatever else the new record holds. A press hands back the feature and its
 * coordinates, and a loaded picture is reported with the look key.
 */
import { memo } from 'react';

import type { PinFeature } from '@/backend/map';
import { PinProgressType, pinMarkerProgressType } from '@/core/theme/themeConfiguration';
import { PinMarker } from '@/design_system/components';
import { MapMarker } from '@/platform/map';

import { LocationCallout } from './LocationCallout';
import { MarkerTestID } from './MarkerTestID';
import { PinBoltIcon } from './PinBoltIcon';
import { untouchable } from './untouchable';

interface PinOnMapProps {
  feature: PinFeature;
  /** Told with the image, once that is there. */
  lookKey: string;
  currentType?: 'AC' | 'DC' | 'AC/DC';
  percentage?: number;
  /** The operator's own, in place of the bolt. */
  pinImage?: string;
  name?: string;
  photo?: string | null;
  onPress: (feature: PinFeature, coordinates: number[]) => void;
  /**
   * Part of the comparison below, so a new function at each render would draw all pins again.
   */
  onImageLoaded: (lookKey: string, image: string) => void;
}

/**
 * One element for all pins, made when the module loads.
 */
const bolt = <PinBoltIcon />;
const progressType =
  pinMarkerProgressType === PinProgressType.circle ? PinProgressType.circle : PinProgressType.bar;

const Pin = (props: PinOnMapProps) => {
  const { feature, lookKey, currentType, percentage, pinImage, name, photo } = props;
  const { coordinates } = feature.geometry;
  // Longitude comes first in the geometry, and a missing number becomes 0.
  const [longitude = 0, latitude = 0] = coordinates;
  return (
    <MapMarker
      position={{ latitude, longitude }}
      zIndex={1}
      accessibilityLabel={name}
      onPress={() => props.onPress(feature, coordinates)}
    >
      <PinMarker
        testID={`${MarkerTestID.MARKER_PREFIX}pin-${feature.properties.id}`}
        externalSVG={bolt}
        style={untouchable}
        acDc={currentType}
        progressType={progressType}
        progressPercentage={percentage}
        pinImageUrl={pinImage}
        onImageLoaded={() => pinImage && props.onImageLoaded(lookKey, pinImage)}
      />
      {photo && <LocationCallout imageUri={photo} />}
    </MapMarker>
  );
};

/** Each load of pins brings new records of the same pins. */
const areEqual = (previous: PinOnMapProps, next: PinOnMapProps) =>
  previous.feature.properties.geo === next.feature.properties.geo &&
  (Object.keys(next) as (keyof PinOnMapProps)[]).every(
    (name) => name === 'feature' || previous[name] === next[name],
  );

/**
 * A pin that isn't drawn again goes on handing out the feature of its last render.
 */
export const PinOnMap = memo(Pin, areEqual);
