import { useEffect, useImperativeHandle, useRef, useState, type ComponentType } from 'react';
import { Platform } from 'react-native';
import MapView, { Callout, Marker, PROVIDER_GOOGLE, type Details } from 'react-native-maps';

import type { AfterDrag, CalloutProps, MapProps, MarkerProps, Region } from './types';

export type * from './types';

export const DeviceMap: ComponentType<MapProps> = ({
  ref,
  onDrag,
  onRegionChangeComplete,
  ...props
}) => {
  const view = useRef<MapView>(null);
  // A map that isn't ready ignores where it is sent: the last wish waits.
  const isReady = useRef(false);
  const waiting = useRef<() => void>(undefined);
  /** Until then it shows what its provider begins with, which nobody wants to see. */
  const wasMoved = useRef(false);
  useImperativeHandle(ref, () => {
    const send = (move: () => void) => {
      wasMoved.current = true;
      if (isReady.current) move();
      else waiting.current = move;
    };
    return {
      animateToRegion: (region, duration) =>
        send(() => view.current?.animateToRegion(region, duration)),
      fitToPositions: (positions, edgePadding, animated) =>
        send(() => view.current?.fitToCoordinates(positions, { animated, edgePadding })),
    };
  }, []);
  const start = () => {
    isReady.current = true;
    waiting.current?.();
  };
  const rest = (region: Region, { isGesture = false }: Details) => {
    wasMoved.current ||= isGesture;
    if (wasMoved.current) onRegionChangeComplete?.(region, isGesture);
  };
  return (
    <MapView
      {...props}
      ref={view}
      onMapReady={start}
      onRegionChangeStart={(_region: Region, { isGesture }: Details) => isGesture && onDrag?.()}
      onRegionChangeComplete={rest}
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

const runNow: AfterDrag = (run) => run();

/** Markers come and go beside the thread that follows the finger. */
export const useAfterDrag = () => runNow;

export const MapMarker: ComponentType<MarkerProps> = ({ position, ...props }) => (
  <Marker {...props} coordinate={position} tracksViewChanges={useIsDrawing()} stopPropagation />
);

const DRAWING_MS = 1000;

/**
 * Whether the map has to look at a marker's drawing again. iPhones begin with that, whatever they are
 * told, and would do it with each frame: they listen only to a change.
 */
function useIsDrawing() {
  const [isDrawing, setIsDrawing] = useState(Platform.OS === 'ios');
  useEffect(() => {
    if (!isDrawing) return;
    const timer = setTimeout(() => setIsDrawing(false), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [isDrawing]);
  return isDrawing;
}

/** Inside a marker: shown over it once the marker has been pressed. */
export const MapCallout: ComponentType<CalloutProps> = (props) => <Callout {...props} tooltip />;
