import { Path, Svg, type SvgProps } from '@/platform/drawing';

import { type2Face } from './plugFaces';

export const Type2FaceDrawing = (props: SvgProps) => (
  <Svg width={40} height={36} viewBox={type2Face.viewBox} {...props}>
    <Path d={type2Face.d} fill={props.fill} fillRule="evenodd" clipRule="evenodd" />
  </Svg>
);
