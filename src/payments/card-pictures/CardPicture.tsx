import { Rect, Svg, type SvgProps } from '@/platform/drawing';

/** A card on a square canvas, with its brand's mark as children. The caller may change its size. */
export const CardPicture = ({ color, children, ...rest }: SvgProps & { color: string }) => (
  <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...rest}>
    <Rect x={1} y={6} width={30} height={19.228} rx={2} fill={color} />
    {children}
  </Svg>
);
