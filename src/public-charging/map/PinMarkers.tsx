/*
 * Turns the features of the map into cluster and pin markers. The list first passes
 * useUnlessDragged, which can hold back a long one until a drag is over. What a pin shows is then
 * worked out from its properties, the settings, the theme in force and the location's details. Its
 * React key is made of that look, so a new look mounts a new marker. Once a pin's picture is
 * loaded, the report of it changes the key again, and the pin is mounted anew with its picture at
 * hand.
 */
import { memo, startTransition, useCallback, useEffect, useState } from 'react';

import {
  getLocationDetailsForPin,
  isCluster,
  selectCustomPinImages,
  type MapFeature,
  type PinFeature,
} from '@/backend/map';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { useThemeInForce } from '@/core/theme/useThemeInForce';
import { ThemeEnum, type LocationSchema } from '@/platform/backend-client';
import { useAfterDrag } from '@/platform/map';

import { ClusterOnMap, PinOnMap } from './MarkersOnMap';
import { calculatePointAvailability, getElectricityType } from './pinRules';

interface PinMarkersProps {
  clusters?: MapFeature[];
  locations?: Record<string, LocationSchema>;
  /** One that stays the same spares all markers a look at themselves. */
  onMarkerPress: (feature: MapFeature, coordinates: number[]) => void;
}

/** A map takes the drawing of a marker once: whatever changes its look changes its key. */
export const PinMarkers = memo(({ clusters, locations, onMarkerPress }: PinMarkersProps) => {
  const { isPinsAvailabilityEnabled } = useSettings().features?.pins ?? {};
  const theme = useThemeInForce() === ThemeEnum.DARK ? 'DARK' : 'LIGHT';
  const customImages = useAppSelector(selectCustomPinImages);
  // Leads from a pin's look key to the longer key that it has since its picture came:
  // pin-7-AC-50-LIGHT leads to the same text with the image's address behind it.
  const [loadedKeys, setLoadedKeys] = useState<Record<string, string>>({});
  // The first picture reported for a look stays. The marker mounted anew may report its picture
  // again: the same object is returned then, so nothing changes and no endless round of mounting
  // begins.
  const rememberLoaded = useCallback(
    (key: string, image: string) =>
      setLoadedKeys((keys) => (keys[key] ? keys : { ...keys, [key]: `${key}-${image}` })),
    [],
  );

  const shown = useUnlessDragged(clusters);

  const drawPin = (feature: PinFeature) => {
    const { id, av, currentTypes, pin_image_id } = feature.properties;
    // Without the setting the key holds the word undefined in place of a share, so new counts
    // don't mount the pin again.
    const percentage = isPinsAvailabilityEnabled ? calculatePointAvailability(av) : undefined;
    const currentType = getElectricityType(currentTypes);
    // With the counts 2,1,0 in the dark theme this gives pin-7-AC-66.67-DARK.
    const key = `pin-${id}-${currentType}-${percentage}-${theme}`;
    // Details may come later than the pin. Name and photo aren't part of the key, so they update
    // the marker that is there.
    const details = getLocationDetailsForPin(id, locations);
    return (
      <PinOnMap
        key={loadedKeys[key] ?? key}
        lookKey={key}
        feature={feature}
        currentType={currentType}
        percentage={percentage}
        pinImage={customImages[Number(pin_image_id)]}
        name={details?.name}
        photo={details?.location_image}
        onPress={onMarkerPress}
        onImageLoaded={rememberLoaded}
      />
    );
  };

  return shown.map((feature) => {
    const [longitude, latitude] = feature.geometry?.coordinates ?? [];
    // Compared with undefined because 0 is a valid degree.
    if (longitude === undefined || latitude === undefined) return null;
    if (!isCluster(feature)) return drawPin(feature);
    const { point_count } = feature.properties;
    // The cluster's ID is left out: one with the same place and count keeps its marker under a new
    // ID.
    const key = `cluster-${latitude}-${longitude}-${point_count}-${theme}`;
    return <ClusterOnMap key={key} feature={feature} onPress={onMarkerPress} />;
  });
});
PinMarkers.displayName = 'PinMarkers';

const MANY = 50;
/**
 * One shared array. A new one for each render would run the effect below again and again.
 */
const none: MapFeature[] = [];

/** Many new markers would hold up the finger that drags the map: they come when it has let go. */
function useUnlessDragged(features = none) {
  const afterDrag = useAfterDrag();
  const [drawn, setDrawn] = useState(features);
  // Short lists are stored here too, so that drawn is up to date when a long one follows.
  useEffect(
    () => afterDrag(() => startTransition(() => setDrawn(features))),
    [features, afterDrag],
  );
  // The first pins appear at once, as do lists of up to 50. With 20 drawn and 80 new ones, the 20
  // stay until the drag has ended.
  return drawn.length && features.length > MANY ? drawn : features;
}
