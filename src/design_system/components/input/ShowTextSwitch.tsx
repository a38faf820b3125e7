import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '@/design_system/components/icon';
import { eye, eyeSlash } from '@/design_system/icons';
import { keys } from '@/platform/keys';

interface ShowTextSwitchProps {
  name?: string;
  isHidden: boolean;
  /** Distance of the eye from the end of the field. */
  end: number;
  onPress: () => void;
}

/** Shows and hides the text of a password field. */
export const ShowTextSwitch = ({ name, isHidden, end, onPress }: ShowTextSwitchProps) => (
  <Pressable
    role="switch"
    aria-label={name}
    aria-checked={!isHidden}
    onPress={onPress}
    {...keys.keyActions({ ' ': onPress })}
    style={[styles.touchArea, { end: end - MARGIN }]}
  >
    <Icon icon={isHidden ? eyeSlash : eye} />
  </Pressable>
);

const MARGIN = 12;

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
  },
});
