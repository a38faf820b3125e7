import { Path, Rect, type SvgProps } from '@/platform/drawing';

import { CardPicture } from './CardPicture';

/** A card of any other brand. */
export const GenericCardPicture = (props: SvgProps) => (
  <CardPicture color="#8EC5F4" {...props}>
    <Path fill="#5FA3DC" d="M31 14.5v8.728a2 2 0 0 1-2 2H5C16 24.5 25.5 21 31 14.5z" />
    <Rect x={4} y={9} width={5.5} height={4} rx={1} fill="#F3F9FF" />
    <Rect x={4} y={16} width={16} height={1.8} rx={0.9} fill="#F3F9FF" />
    <Rect x={4} y={20} width={9} height={1.8} rx={0.9} fill="#F3F9FF" />
  </CardPicture>
);
