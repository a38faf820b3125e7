/*
 * Shows the state of a torch as a disc and reports presses. The parent holds that state: a press
 * calls `onPress`, and the icon changes once a new `isActive` comes in.
 */
import { Pressable, StyleSheet, type PressableProps } from 'react-native';

import { flashlight, flashlightSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { keys } from '@/platform/keys';

import { Icon } from './Icon';
import { getPressableStyle, type PressableStyle } from './pressable';

type FlashlightProps = Omit<PressableProps, 'style' | 'children' | 'onPress'> & {
  isActive?: boolean;
  onPress?: () => void;
  style?: PressableStyle;
};

/** A round switch for the torch; `accessibilityLabel` names it. */
export const Flashlight = ({
  isActive = false,
  disabled,
  onPress,
  style,
  ...rest
}: FlashlightProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  // What stands after `rest` can't be replaced by the caller, while the role and `aria-checked`
  // before it can. The space key gets the same handler as a press, or `false` while the switch is
  // disabled. Of the backgrounds the last one counts: pressed over active, and the caller's own
  // style over both.
  return (
    <Pressable
      role="switch"
      aria-checked={isActive}
      {...rest}
      disabled={disabled}
      onPress={onPress}
      {...keys.keyActions({ ' ': !disabled && onPress })}
      style={(state) => [
        styles.disc,
        isActive && styles.active,
        state.pressed && !disabled && styles.pressed,
        getPressableStyle(style, state),
      ]}
    >
      <Icon
        size="L"
        icon={isActive ? flashlightSolid : flashlight}
        iconColor={isActive ? theme.colorTextOnPrimary : theme.colorTextNormal}
      />
    </Pressable>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 64,
      height: 64,
      borderRadius: 32,
      backgroundColor: theme.color3,
    },
    active: { backgroundColor: theme.colorPrimary },
    pressed: { backgroundColor: theme.color2 },
  }),
);
