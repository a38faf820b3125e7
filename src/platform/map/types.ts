import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Position } from '../location/types';

export type { Position };

/** The centre and the spans of a part of the map, in degrees. */
export interface Region extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** In points. */
export interface Edges {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  /** In milliseconds; 0 shows it at once. */
  animateToRegion(region: Region, duration?: number): void;
  /** Shows all positions, as large as the free room at the edges allows. */
  fitToPositions(positions: Position[], edges: Edges, isAnimated: boolean): void;
}

/** A rule of the map provider's own format. Without a type it holds for all. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: { color?: string; visibility?: 'on' | 'off' }[];
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  customMapStyle?: MapStyleRule[];
  /** The driver begins to move it himself. */
  onDrag?: () => void;
  /** Once for each movement, when it has ended; `isDrag` tells those that the driver has made himself. */
  onRegionChangeComplete?: (region: Region, isDrag: boolean) => void;
  /** A press beside all markers. */
  onPress?: () => void;
  children?: ReactNode;
}

/** Runs something once nobody drags the map, unless it is forgotten by then. */
export type AfterDrag = (run: () => void) => void | (() => void);

export interface MarkerProps {
  /** Stands on its lower edge. Its drawing is taken once: another look needs another `key`. */
  position: Position;
  /** Those with more lie above the others. */
  zIndex?: number;
  accessibilityLabel?: string;
  /** Shown over it once it has been pressed. */
  callout?: ReactNode;
  onPress?: () => void;
  children?: ReactNode;
}
