export { Icon } from './icon';
export { SpacingComponent } from './spacing-component/SpacingComponent';
export { Typography } from './typography';
