/*
 * Shows an on/off switch whose knob slides between the ends of a track. A press does not move the
 * knob by itself: it reports the opposite of `checked`, and the knob slides once the caller passes
 * the new value back. The effect on `checked` then drives a shared value between 0 and 1, which
 * the animated style turns into a shift.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Animated, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion';

import { ChoiceControl, type ChoiceProps } from './ChoiceControl';
import { getGradientProps } from './getGradientProps';

interface ToggleProps extends ChoiceProps {
  size?: ToggleSize;
  /**
   * Gets the state asked for, not the present one: a press on a switch that is off calls it with
   * true.
   */
  onPress?: (isActive: boolean) => void;
}

/** A sliding switch. The caller keeps the state. */
export const Toggle = ({ size = 'L', onPress, ...rest }: ToggleProps) => {
  // Read from `rest` without being taken out of it, since ChoiceControl needs both values as well.
  const { checked = false, disabled = false } = rest;
  const { theme } = useTheme();
  return (
    <ChoiceControl
      {...rest}
      role="switch"
      height={size === 'L' ? theme.componentSizeL : theme.componentSizeM}
      onPress={onPress && (() => onPress(!checked))}
    >
      <ToggleSwitch size={size} checked={checked} disabled={disabled} />
    </ChoiceControl>
  );
};

type ToggleSize = 'M' | 'L';

interface ToggleSwitchProps {
  size: ToggleSize;
  checked: boolean;
  disabled: boolean;
}

/**
 * Track width less knob width, the same for both sizes: 48 - 32 = 16 and 40 - 24 = 16. A new size
 * has to keep this difference, or the knob stops short of the end or runs past it.
 */
const TRAVEL = 16;
const FACE_BORDER = 2;
/**
 * In both sizes the knob is 8 higher than the track, so the fixed `top: -4` of the knob style
 * centres it. A size with another difference would need its own offset.
 */
const SIDES = {
  L: { track: { width: 48, height: 24 }, knob: 32 },
  M: { track: { width: 40, height: 16 }, knob: 24 },
};

/** Track and knob of a toggle. */
const ToggleSwitch = ({ size, checked, disabled }: ToggleSwitchProps) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  const { track, knob } = SIDES[size];
  // The knob is anchored at `start`, the right edge in a right-to-left layout, so it has to travel
  // the other way there.
  const travel = isRTLEnabled() ? -TRAVEL : TRAVEL;

  // Begins at 0 whatever `checked` is, so a switch mounted as checked slides into place over 200
  // ms.
  const position = useSharedValue(0);
  useEffect(() => {
    position.set(withTiming(checked ? 1 : 0, { duration: 200 }));
  }, [checked, position]);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: position.get() * travel }],
  }));

  // The shadow is for a switch that is on and enabled. A disabled one is faded when on and gets a
  // pale border when off. The gradient fills the face inside its border: 32 - 2 * 2 = 28 for L, 20
  // for M.
  return (
    <View style={[styles.track, track, disabled && styles.disabledTrack]}>
      <Animated.View
        style={[styles.knob, circle(knob), checked && !disabled && styles.raised, slide]}
      >
        <View
          style={[
            styles.face,
            circle(knob),
            disabled && styles.disabledFace,
            disabled && (checked ? styles.faded : styles.pale),
          ]}
        >
          {checked && GradientComponent && (
            <GradientComponent
              {...getGradientProps(theme)}
              style={circle(knob - 2 * FACE_BORDER)}
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
};

const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

/**
 * A theme may lack `shadowPrimary`; the empty style then leaves the knob flat.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    track: { marginEnd: theme.spacingXS, borderRadius: 27, backgroundColor: theme.color3 },
    disabledTrack: { backgroundColor: theme.color2 },
    knob: { position: 'absolute', top: -4, start: 0, backgroundColor: theme.colorBase },
    raised: theme.shadows.shadowPrimary ?? {},
    face: {
      borderWidth: FACE_BORDER,
      borderColor: theme.colorTextNormal,
      backgroundColor: theme.color3,
    },
    disabledFace: { backgroundColor: theme.color1 },
    faded: { opacity: 0.5 },
    pale: { borderColor: theme.color3 },
  }),
);
