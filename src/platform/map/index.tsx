import { useImperativeHandle, useRef, type ComponentType } from 'react';
import MapView, { Callout, Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import type { CalloutProps, MapProps, MarkerProps } from './types';

export type * from './types';

export const DeviceMap: ComponentType<MapProps> = ({ ref, ...props }) => {
  const view = useRef<MapView>(null);
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region) => view.current?.animateToRegion(region),
      fitToPositions: (positions, edgePadding) =>
        view.current?.fitToCoordinates(positions, { animated: true, edgePadding }),
    }),
    [],
  );
  return (
    <MapView
      {...props}
      ref={view}
      provider={PROVIDER_GOOGLE}
      // The styles are rules over the light map, which the phone's own setting would darken.
      userInterfaceStyle="light"
      minZoomLevel={5}
      // The provider's highest. Without it iPhones are told 0, below the lowest, which ends the app.
      maxZoomLevel={21}
      moveOnMarkerPress={false}
      rotateEnabled={false}
      showsMyLocationButton
      showsUserLocation
    />
  );
};

export const MapMarker: ComponentType<MarkerProps> = ({ position, ...props }) => (
  <Marker {...props} coordinate={position} tracksViewChanges={false} stopPropagation />
);

/** Inside a marker: shown over it once the marker has been pressed. */
export const MapCallout: ComponentType<CalloutProps> = (props) => <Callout {...props} tooltip />;
