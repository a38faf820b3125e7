/*
 * Renders one of three icon sources, centred in a square whose side depends on the size. All three
 * get the same side and colour, but each by its own way: a path is drawn here, an element is
 * cloned with new properties, and an icon of the set goes to `IconDrawing`.
 */
import { cloneElement } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

import { useTheme } from '@/design_system/theme';
import { Path, Svg } from '@/platform/drawing';

import { IconDrawing } from './IconDrawing';
import type { IconSize, IconSource } from './types';

export type IconProps = ViewProps & IconSource & { size?: IconSize; iconColor?: string };

/**
 * `grid` is the square that takes up room in the layout, `icon` the drawing inside it. Size S
 * leaves 2 free on each side: (20 - 16) / 2.
 */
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
  // Without a source not even the empty grid takes up room.
  if (!icon && !customSVG && !externalSVG) return null;

  // An empty string also falls back to the theme's colour.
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

/**
 * A caller's style comes after these and can resize the grid, but the drawing keeps its side from
 * `SIDES`.
 */
const gridStyles: Record<IconSize, ViewStyle> = {
  XS: grid(SIDES.XS.grid),
  S: grid(SIDES.S.grid),
  M: grid(SIDES.M.grid),
  L: grid(SIDES.L.grid),
};
