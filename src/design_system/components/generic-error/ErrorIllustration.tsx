import { Path, Svg, type SvgProps } from '@/platform/drawing';

import { errorDrawing } from './errorDrawing';

/** A car on a lift and the mechanic who sees to it. `fill` colours the glass, else one looks through. */
export const ErrorIllustration = ({ fill = 'none', ...rest }: SvgProps) => (
  <Svg aria-hidden width={216} height={204} viewBox="0 0 216 204" fill="none" {...rest}>
    {Object.entries(errorDrawing).map(([name, { color = fill, fillRule, d }]) => (
      <Path key={name} d={d} fill={color} fillRule={fillRule} />
    ))}
  </Svg>
);
