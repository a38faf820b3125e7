export { Icon, type IconProps } from './Icon';
export { IconDrawing } from './IconDrawing';
export type { IconCustomSVGProps, IconSize, IconSource } from './types';
