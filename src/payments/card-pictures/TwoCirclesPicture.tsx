import { Circle, Path, type SvgProps } from '@/platform/drawing';

import { CardPicture } from './CardPicture';

interface TwoCirclesPictureProps extends SvgProps {
  left: string;
  right: string;
  /** Where the circles lie over each other. */
  middle: string;
  /** The brand's name, drawn in lines. */
  word: string;
}

/** Two brands of one house: their marks differ in colours and name. */
export const TwoCirclesPicture = ({
  left,
  right,
  middle,
  word,
  ...rest
}: TwoCirclesPictureProps) => (
  <CardPicture color="#000000" {...rest}>
    <Circle cx={12.95} cy={13.7} r={4.95} fill={left} />
    <Circle cx={19.05} cy={13.7} r={4.95} fill={right} />
    <Path fill={middle} d="M16 9.8a4.95 4.95 0 0 1 0 7.8a4.95 4.95 0 0 1 0-7.8z" />
    <Path stroke="#FFFFFF" strokeWidth={0.45} d={word} />
  </CardPicture>
);
