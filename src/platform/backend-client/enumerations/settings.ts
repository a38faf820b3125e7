/*
 * Lists the strings for theme and units; `USERSELECTED` gains an underscore in its value.
 */
import type { ValueOf } from './values';

export const ThemeEnum = {
  USERSELECTED: 'USER_SELECTED',
  LIGHT: 'LIGHT',
  DARK: 'DARK',
} as const;
export type ThemeEnum = ValueOf<typeof ThemeEnum>;

export const DefaultUnitsEnum = {
  Metric: 'metric',
  Imperial: 'imperial',
} as const;
export type DefaultUnitsEnum = ValueOf<typeof DefaultUnitsEnum>;
