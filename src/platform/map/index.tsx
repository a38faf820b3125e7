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
      minZoomLevel={5}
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
