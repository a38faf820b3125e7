import { cloneElement, type ReactElement } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

import type { IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { Path, Svg, type SvgProps } from '@/platform/drawing';

type IconSize = 'XS' | 'S' | 'M' | 'L';

/** One filled path in a box of its own. */
export interface IconCustomSVGProps {
  viewBox: string;
  d: string;
  fillRule?: 'evenodd' | 'nonzero';
  clipRule?: 'evenodd' | 'nonzero';
  /** Size of the drawing where a component doesn't set it; `Icon` does. */
  width?: number;
  height?: number;
}

/** The three forms in which components take an icon. */
export interface IconSource {
  icon?: IconDefinition;
  customSVG?: IconCustomSVGProps;
  /** A drawing element, which gets a width, a height and a fill. */
  externalSVG?: ReactElement<SvgProps>;
}

export type IconProps = ViewProps & IconSource & { size?: IconSize; iconColor?: string };

const SIDES: Record<IconSize, { grid: number; icon: number }> = {
  XS: { grid: 14, icon: 11 },
  S: { grid: 20, icon: 16 },
  M: { grid: 32, icon: 24 },
  L: { grid: 44, icon: 30 },
};

/**
 * A small picture in a square grid. A drawing wins over an icon; two drawings leave the grid empty.
 * Screen readers pass over it: what it stands in has the name.
 */
export const Icon = ({
  size = 'S',
  icon,
  customSVG,
  externalSVG,
  iconColor,
  style,
  ...rest
}: IconProps) => {
  const { theme } = useTheme();
  if (!icon && !customSVG && !externalSVG) return null;

  const color = iconColor || theme.colorTextNormal;
  const side = SIDES[size].icon;
  return (
    <View {...rest} style={[gridStyles[size], style]}>
      {customSVG && !externalSVG && (
        <Svg aria-hidden width={side} height={side} viewBox={customSVG.viewBox}>
          <Path
            d={customSVG.d}
            fillRule={customSVG.fillRule}
            clipRule={customSVG.clipRule}
            fill={color}
          />
        </Svg>
      )}
      {externalSVG && !customSVG && (
        <View aria-hidden style={{ width: side, height: side }}>
          {cloneElement(externalSVG, { width: '100%', height: '100%', fill: color })}
        </View>
      )}
      {icon && !customSVG && !externalSVG && (
        <IconDrawing icon={icon} width={side} height={side} fill={color} />
      )}
    </View>
  );
};

const grid = (side: number): ViewStyle => ({
  width: side,
  height: side,
  alignItems: 'center',
  justifyContent: 'center',
});

const gridStyles: Record<IconSize, ViewStyle> = {
  XS: grid(SIDES.XS.grid),
  S: grid(SIDES.S.grid),
  M: grid(SIDES.M.grid),
  L: grid(SIDES.L.grid),
};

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
