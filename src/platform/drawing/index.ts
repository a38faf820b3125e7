import { LinearGradient as NativeGradientView } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import * as Kit from 'react-native-svg';

import type { DrawingElements, GradientViewProps } from './types';

export type { GradientViewProps, ShapeProps, SvgProps } from './types';

export const GradientView = NativeGradientView as ComponentType<GradientViewProps>;

export const { Svg, G, Defs, Path, Line, Circle, Rect, LinearGradient, RadialGradient, Stop } =
  Kit as unknown as DrawingElements;
