import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

type Length = number | string;

export interface ShapeProps {
  id?: string;
  testID?: string;
  fill?: string;
  fillOpacity?: Length;
  fillRule?: 'evenodd' | 'nonzero';
  clipRule?: 'evenodd' | 'nonzero';
  stroke?: string;
  strokeWidth?: Length;
  strokeOpacity?: Length;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'miter' | 'round' | 'bevel';
  strokeDasharray?: Length | readonly Length[];
  strokeDashoffset?: Length;
  opacity?: Length;
  transform?: string;
  children?: ReactNode;
}

export interface SvgProps extends ShapeProps {
  width?: Length;
  height?: Length;
  viewBox?: string;
  'aria-hidden'?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A view that paints a gradient behind its children, between points given as fractions of its box. */
export interface GradientViewProps extends ViewProps {
  colors: readonly [string, string, ...string[]];
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

/** The drawing elements that the app uses. The kit's own types differ between phone and browser. */
export interface DrawingElements {
  Svg: ComponentType<SvgProps>;
  G: ComponentType<ShapeProps>;
  Defs: ComponentType<{ children?: ReactNode }>;
  Path: ComponentType<ShapeProps & { d?: string }>;
  Line: ComponentType<ShapeProps & Partial<Record<'x1' | 'y1' | 'x2' | 'y2', Length>>>;
  Circle: ComponentType<ShapeProps & Partial<Record<'cx' | 'cy' | 'r', Length>>>;
  Rect: ComponentType<
    ShapeProps & Partial<Record<'x' | 'y' | 'width' | 'height' | 'rx' | 'ry', Length>>
  >;
  /** A gradient that a shape's `fill` names by `url(#id)`. */
  LinearGradient: ComponentType<ShapeProps & Partial<Record<'x1' | 'y1' | 'x2' | 'y2', Length>>>;
  /** The same from a shape's middle to its edge. */
  RadialGradient: ComponentType<ShapeProps>;
  Stop: ComponentType<{ offset?: Length; stopColor?: string; stopOpacity?: Length }>;
}
