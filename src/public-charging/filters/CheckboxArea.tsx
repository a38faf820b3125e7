import { Pressable, type PressableProps } from 'react-native';

/** Takes the thumb that misses a checkbox. Keys and screen readers have the checkbox itself. */
export const CheckboxArea = (props: Pick<PressableProps, 'onPress' | 'style' | 'children'>) => (
  <Pressable {...props} accessible={false} tabIndex={-1} />
);
