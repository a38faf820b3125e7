import type { IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { Path, Svg, type SvgProps } from '@/platform/drawing';

/** An icon of the set as a drawing of its own, for places that take drawings. `fill` is its colour. */
export const IconDrawing = ({
  icon: { line, area, weight = 2 },
  fill,
  ...rest
}: SvgProps & { icon: IconDefinition }) => {
  const { theme } = useTheme();
  const color = fill ?? theme.colorTextNormal;
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" {...rest} fill="none">
      {area && <Path d={area} fill={color} fillRule="evenodd" />}
      {line && (
        <Path
          d={line}
          stroke={color}
          strokeWidth={weight}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
};
