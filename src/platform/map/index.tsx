import {
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentType,
} from 'react';
import { Platform, View } from 'react-native';
import MapView, { Callout, Marker, PROVIDER_GOOGLE, type Details } from 'react-native-maps';

import { useReducedMotion } from '../motion';
import type { AfterDrag, MapProps, MarkerProps, Region } from './types';

export type * from './types';

export const DeviceMap: ComponentType<MapProps> = ({
  ref,
  onDrag,
  onRegionChangeComplete,
  children,
  ...props
}) => {
  const view = useRef<MapView>(null);
  // A map that isn't ready ignores where it is sent: the last wish waits.
  const [isReady, setIsReady] = useState(false);
  const waiting = useRef<() => void>(undefined);
  /** Until then it shows what its provider begins with, which nobody wants to see. */
  const wasMoved = useRef(false);
  const isStill = useReducedMotion();
  useImperativeHandle(ref, () => {
    const send = (move: () => void) => {
      wasMoved.current = true;
      if (isReady) move();
      else waiting.current = move;
    };
    return {
      animateToRegion: (region, duration) =>
        send(() => view.current?.animateToRegion(region, isStill ? 0 : duration)),
      fitToPositions: (positions, edgePadding, isAnimated) =>
        send(() => {
          const animated = isAnimated && !isStill;
          view.current?.fitToCoordinates(positions, { animated, edgePadding });
        }),
    };
  }, [isReady, isStill]);
  useLayoutEffect(() => {
    if (isReady) waiting.current?.();
  }, [isReady]);
  const rest = (region: Region, { isGesture = false }: Details) => {
    wasMoved.current ||= isGesture;
    if (wasMoved.current) onRegionChangeComplete?.(region, isGesture);
  };
  return (
    <MapView
      {...props}
      ref={view}
      onMapReady={() => setIsReady(true)}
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
    >
      {/* Those that come with a map are lost on iPhones, which create it after its children. */}
      {isReady && children}
    </MapView>
  );
};

const runNow: AfterDrag = (run) => run();

/** Markers come and go beside the thread that follows the finger. */
export const useAfterDrag = () => runNow;

/** Where a marker stands on its position, in parts of its size. */
const FOOT = { x: 0.5, y: 1 };

export const MapMarker: ComponentType<MarkerProps> = ({
  position,
  accessibilityLabel: name,
  callout,
  children,
  ...props
}) => (
  <Marker
    {...props}
    // All that the provider tells screen readers of a marker.
    title={name}
    anchor={FOOT}
    coordinate={position}
    tracksViewChanges={useIsDrawing()}
    // An iPhone would show a callout for ever as it was at the press, before its photo arrived.
    tracksInfoWindowChanges
    stopPropagation
  >
    {children}
    {/* Whatever has a title and no callout gets a bubble of the provider's own. Android keeps the first size. */}
    {(!!name || !!callout) && (
      <Callout key={callout ? 'full' : 'empty'} tooltip>
        {callout || nothing}
      </Callout>
    )}
  </Marker>
);

/** A callout needs a view of some size, and one of its own. */
const nothing = <View collapsable={false} style={{ width: 1, height: 1 }} />;

const DRAWING_MS = 1000;

/**
 * Whether the map has to look at a marker's drawing again. Android does it by itself once that has its size.
 * An iPhone takes the picture that lasts when it is told to stop, and until then one for each frame.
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
