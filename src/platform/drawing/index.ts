import * as Kit from 'react-native-svg';

import type { DrawingElements } from './types';

export { LinearGradient as GradientView } from 'expo-linear-gradient';
export type { ShapeProps, SvgProps } from './types';

export const {
  Svg,
  G,
  Defs,
  ClipPath,
  Mask,
  Path,
  Line,
  Circle,
  Ellipse,
  Rect,
  Text,
  LinearGradient,
  Stop,
} = Kit as unknown as DrawingElements;
