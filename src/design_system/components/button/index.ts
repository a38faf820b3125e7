export { Button, type ButtonProps } from './Button';
export { getGradientProps } from './getGradientProps';
export { getPressableStyle, type PressableStyle } from './getPressableStyle';
export { touchSlop } from './touchSlop';
