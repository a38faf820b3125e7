export { Button, type ButtonProps } from './Button';
export { getGradientProps } from './getGradientProps';
export { getPressableStyle, type PressableStyle, type PressedState } from './getPressableStyle';
export { touchSlop } from './touchSlop';
