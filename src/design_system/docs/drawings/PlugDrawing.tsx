import { Path, Svg, type SvgProps } from '@/platform/drawing';

/** A mains plug with its cable. The path has no fill of its own: it takes the one given to the root. */
export const PlugDrawing = (props: SvgProps) => (
  <Svg width={800} height={800} viewBox="0 0 489.8 489.8" {...props}>
    <Path d="M70 52a18 18 0 0 1 36 0v83h84V52a18 18 0 0 1 36 0v83h27a18 18 0 0 1 0 36h-5v70a100 100 0 0 1-80 98v51a57 57 0 0 0 114 0V255a95 95 0 0 1 95-95h75a20 20 0 0 1 0 40h-75a55 55 0 0 0-55 55v135a97 97 0 0 1-194 0v-51a100 100 0 0 1-80-98v-70h-5a18 18 0 0 1 0-36h27z" />
  </Svg>
);
