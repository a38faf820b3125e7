import { useCallback, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Typography, type IconProps } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { isRTLEnabled, themedStyles } from '@/design_system/theme';
import {
  Animated,
  measure,
  scheduleOnUI,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from '@/platform/motion';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

interface AccordionProps {
  /** Opens the section each time its screen is shown, or closes it. */
  isSelected?: boolean;
  title?: string;
  renderCustomHeader?: (header: {
    onPress: () => void;
    progress: SharedValue<number>;
    isOpen: boolean;
  }) => ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A section whose header shows and hides its content. */
export const Accordion = ({
  isSelected,
  title,
  renderCustomHeader,
  children,
  style,
}: AccordionProps) => {
  const styles = useStyles();
  const {
    animatedRef,
    heightAnimationStyle,
    progress,
    setHeight,
    updateHeight,
    isOpen,
    wasTurned,
  } = useAccordion(isSelected);

  useScreenFocusEffect({
    onFocus() {
      if (isSelected && !isOpen) setHeight();
    },
  });

  const close = useEffectEvent(() => {
    if (isOpen) setHeight();
  });
  useEffect(() => {
    if (isSelected === false) close();
  }, [isSelected]);

  if (!title && !renderCustomHeader) return null;
  return (
    <View style={[styles.container, !renderCustomHeader && styles.apart, style]}>
      {renderCustomHeader ? (
        renderCustomHeader({ onPress: setHeight, progress, isOpen })
      ) : (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={setHeight}
          style={styles.header}
        >
          <Typography bold style={styles.title}>
            {title}
          </Typography>
          <ChevronIcon progress={progress} />
        </Pressable>
      )}
      {children && (isOpen || wasTurned) && (
        <Animated.View
          {...{ inert: !isOpen }}
          aria-hidden={!isOpen}
          // What is open at first sight doesn't push away what a finger aims at below it.
          style={wasTurned && heightAnimationStyle}
        >
          <View
            ref={animatedRef}
            collapsable={false}
            // The content may change its size while the section is open.
            onLayout={() => isOpen && updateHeight()}
            style={wasTurned && styles.content}
          >
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
};

interface ChevronIconProps extends Pick<IconProps, 'size'> {
  /** From 0, closed, to 1, open. */
  progress: SharedValue<number>;
}

export const ChevronIcon = ({ progress, size = 'S' }: ChevronIconProps) => {
  // From the reading direction to downwards.
  const angle = isRTLEnabled() ? -90 : 90;
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * angle}deg` }],
  }));
  return (
    <Animated.View style={turn}>
      <Icon icon={rtlChevronIcon} size={size} />
    </Animated.View>
  );
};

/** The moving parts of a section that opens and closes. `animatedRef` goes to its content. */
export function useAccordion(isOpenAtFirst = false) {
  const [{ isOpen, wasTurned }, turn] = useState({ isOpen: isOpenAtFirst, wasTurned: false });
  const animatedRef = useAnimatedRef<View>();
  const height = useSharedValue(0);
  const progress = useSharedValue(isOpenAtFirst ? 1 : 0);
  const heightAnimationStyle = useAnimatedStyle(() => ({ height: height.get() }));

  /** Opens the section, or closes it. */
  const setHeight = useCallback(
    () => turn((before) => ({ isOpen: !before.isOpen, wasTurned: true })),
    [],
  );

  /** Takes in content that has changed its size. */
  const updateHeight = useCallback(
    () =>
      scheduleOnUI(() => {
        'worklet';
        height.set(withTiming(measure(animatedRef)?.height ?? 0));
      }),
    [animatedRef, height],
  );

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0));
    if (isOpen) updateHeight();
    else height.set(withTiming(0));
  }, [isOpen, progress, height, updateHeight]);

  return {
    animatedRef,
    heightAnimationStyle,
    progress,
    setHeight,
    updateHeight,
    isOpen,
    /** Before that it needs no height of its own, and closed content needn't be drawn. */
    wasTurned,
  };
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    container: {
      overflow: 'hidden',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    apart: { marginBottom: theme.spacingS },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      padding: 8,
    },
    title: { flexShrink: 1 },
    // Apart from the flow it has its full height, also while the section is closed.
    content: { position: 'absolute', top: 0, width: '100%' },
  }),
);
