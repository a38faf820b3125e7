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
