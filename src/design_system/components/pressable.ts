import type { StyleProp, ViewStyle } from 'react-native';

interface PressedState {
  pressed: boolean;
}

export type PressableStyle = StyleProp<ViewStyle> | ((state: PressedState) => StyleProp<ViewStyle>);

/** A pressable element's style, which may depend on whether it is pressed. */
export const getPressableStyle = (
  style: PressableStyle | undefined,
  state: PressedState,
): StyleProp<ViewStyle> => (typeof style === 'function' ? style(state) : style);

/**
 * The longest time between two quick presses, in milliseconds. The second one isn't meant for what the first
 * has put beneath the finger.
 */
export const DOUBLE_PRESS = 300;

const SMALLEST_TARGET = 44;

/** What a control of this height needs around it to be hit by a finger. */
export const touchSlop = (height: number) => Math.max(0, (SMALLEST_TARGET - height) / 2);
