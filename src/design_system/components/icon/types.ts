import type { ReactElement } from 'react';

import type { IconDefinition } from '@/design_system/icons';
import type { SvgProps } from '@/platform/drawing';

export type IconSize = 'XS' | 'S' | 'M' | 'L';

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
