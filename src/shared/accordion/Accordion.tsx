/*
 * Draws a section under its own header or the caller's, while `useAccordion` holds the open state
 * and the animated values. The header, the screen's focus and a change of `isSelected` all act
 * through `setHeight`, which serves for opening and closing alike; the automatic calls therefore
 * look at `isOpen` first. Closed content stays mounted, but is inert and hidden from screen
 * readers.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { Animated, type SharedValue } from '@/platform/motion';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { ChevronIcon } from './ChevronIcon';
import { useAccordion } from './useAccordion';

interface AccordionProps {
  /** Opens the section each time its screen is shown, or closes it. */
  isSelected?: boolean;
  title?: string;
  /** For content that changes its size while the section is open. */
  shouldUpdateHeight?: boolean;
  renderCustomHeader?: (header: {
    onPress: () => void;
    progress: SharedValue<number>;
  }) => ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A section whose header shows and hides its content. */
export const Accordion = ({
  isSelected,
  title,
  shouldUpdateHeight = false,
  renderCustomHeader,
  children,
  style,
}: AccordionProps) => {
  const styles = useStyles();
  const { animatedRef, heightAnimationStyle, progress, setHeight, updateHeight, isOpen } =
    useAccordion();

  useScreenFocusEffect({
    onFocus() {
      // Both lines see the `isOpen` of the same render, so at most one of them acts. A section
      // opened here gets its update from the effect below.
      if (isSelected && !isOpen) setHeight();
      if (shouldUpdateHeight && isOpen) updateHeight();
    },
  });

  // Reads the latest `isOpen` without making it a dependency of the effect. As a dependency it
  // would close a section again as soon as it was opened by hand while `isSelected` is false.
  const close = useEffectEvent(() => {
    if (isOpen) setHeight();
  });
  useEffect(() => {
    if (isSelected === false) close();
  }, [isSelected]);

  // Covers the opening itself, and the flag being set while the section is open. Coming back to
  // the screen changes neither, hence the call on focus.
  useEffect(() => {
    if (shouldUpdateHeight && isOpen) updateHeight();
  }, [shouldUpdateHeight, isOpen, updateHeight]);

  // Comes after the hooks, as React needs the same ones in every render, even if nothing is drawn.
  if (!title && !renderCustomHeader) return null;
  return (
    <View style={[styles.container, !renderCustomHeader && styles.apart, style]}>
      {renderCustomHeader ? (
        renderCustomHeader({ onPress: setHeight, progress })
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
      {children && (
        <Animated.View {...{ inert: !isOpen }} aria-hidden={!isOpen} style={heightAnimationStyle}>
          <View ref={animatedRef} collapsable={false} style={styles.content}>
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
};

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
