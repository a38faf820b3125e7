export { Icon, type IconProps } from './Icon';
export type { IconCustomSVGProps, IconSize, IconSource } from './types';
