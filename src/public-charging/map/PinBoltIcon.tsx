/*
 * Draws a bolt as a vector path; props follow the viewBox, so a caller can replace it.
 */
import { Path, Svg, type SvgProps } from '@/platform/drawing';

export const PinBoltIcon = (props: SvgProps) => (
  <Svg viewBox="0 0 448 512" {...props}>
    <Path d="M296 8 72 288a16 16 0 0 0 13 26h106l-39 174a14 14 0 0 0 25 12l220-282a16 16 0 0 0-13-26H275L320 21A14 14 0 0 0 296 8Z" />
  </Svg>
);
