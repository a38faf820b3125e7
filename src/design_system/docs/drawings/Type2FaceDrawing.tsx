/*
 * Draws the connector's Type 2 outline at 40 by 36 unless the props give another size.
 */
import { Path, Svg, type SvgProps } from '@/platform/drawing';

import { type2 } from '@/design_system/components/connector/connectorIconsMap';

export const Type2FaceDrawing = (props: SvgProps) => (
  <Svg width={40} height={36} viewBox={type2.viewBox} {...props}>
    <Path d={type2.d} fill={props.fill} fillRule="evenodd" clipRule="evenodd" />
  </Svg>
);
