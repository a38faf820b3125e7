import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/design_system/components';
import { chevronUp } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import {
  Animated,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from '@/platform/motion';

const MOVE = { duration: 700 };

/** Says that there is more to pull up. */
export const BounceArrow = ({ showArrow }: { showArrow: boolean }) => {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const opacity = useSharedValue(showArrow ? 1 : 0);
  const offset = useSharedValue(0);

  useEffect(() => {
    opacity.set(withTiming(showArrow ? 1 : 0, MOVE));
    const bounce = () => withSequence(withTiming(-6, MOVE), withTiming(4, MOVE));
    offset.set(showArrow && !isStill ? withRepeat(bounce(), -1, true) : withTiming(0, MOVE));
  }, [showArrow, isStill, opacity, offset]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return (
    <View aria-hidden style={styles.row}>
      <Animated.View style={motion}>
        <Icon size="M" icon={chevronUp} />
      </Animated.View>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      height: 10,
      alignItems: 'center',
      justifyContent: 'center',
      marginVertical: theme.spacingXS,
    },
  }),
);
