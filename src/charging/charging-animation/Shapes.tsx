import { memo } from 'react';

import { Path } from '@/platform/drawing';

import type { Shape } from './drawing';

/** Parts of the drawing that never change: they are drawn once. */
export const Shapes = memo(function Shapes({ shapes }: { shapes: Shape[] }) {
  return shapes.map((shape, index) => <Path key={index} {...shape} />);
});
