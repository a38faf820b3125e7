import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { alertLooks, type AlertType } from '@/design_system/components/Alert';
import { themedStyles, useTheme } from '@/design_system/theme';
import {
  Animated,
  Gesture,
  GestureDetector,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/platform/motion';

export type SheetProps = ViewProps & {
  type?: AlertType;
  /** Asks the caller to hide the sheet. Without it the sheet can't be dragged away. */
  onClose?: () => void;
};

/** The panel with its handle. Content that is too tall for the screen scrolls. */
export const Sheet = ({ type, onClose, children, style, ...rest }: SheetProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const { drag, slideStyle } = useSheetSlide(onClose);
  const ground = type && { backgroundColor: theme[alertLooks[type].tint] };

  const tallest = 0.75 * height;
  const isScrolling = contentHeight > tallest;
  // A finger on the content then scrolls it, and only the handle drags the sheet.
  const handleArea = { top: 0, height: theme.spacingS + HANDLE_HEIGHT + theme.spacingM };
  return (
    <GestureDetector gesture={drag.hitSlop(isScrolling ? handleArea : undefined)}>
      <Animated.View {...rest} style={[styles.sheet, ground, slideStyle, style]}>
        <View style={styles.handle} />
        <ScrollView scrollEnabled={isScrolling} style={[styles.frame, { maxHeight: tallest }]}>
          <View
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
            style={styles.content}
          >
            {children}
          </View>
        </ScrollView>
      </Animated.View>
    </GestureDetector>
  );
};

const HANDLE_HEIGHT = 5;

const slide = { duration: 300 };

/** Slides a sheet up from below the screen, and lets it be dragged down and out. */
const useSheetSlide = (onClose?: () => void) => {
  const { height } = useWindowDimensions();
  const offset = useSharedValue(height);
  const offsetBefore = useSharedValue(0);
  const [timesDraggedOut, setTimesDraggedOut] = useState(0);

  // A caller that leaves the sheet shown when it was dragged out gets it back.
  useEffect(() => {
    offset.set(withTiming(0, slide));
  }, [offset, timesDraggedOut]);

  const close = () => {
    onClose?.();
    setTimesDraggedOut((times) => times + 1);
  };
  const canClose = !!onClose;

  const drag = Gesture.Pan()
    .activeOffsetY(10)
    .onStart(() => offsetBefore.set(offset.get()))
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(0, offsetBefore.get() + translationY));
    })
    .onEnd(() => {
      const isOut = canClose && offset.get() > height / 5;
      offset.set(
        withTiming(isOut ? height : 0, slide, (isFinished) => {
          if (isOut && isFinished) scheduleOnRN(close);
        }),
      );
    });

  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { drag, slideStyle };
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    sheet: {
      ...theme.shadows.shadowSecondary,
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      backgroundColor: theme.color2,
      borderTopStartRadius: theme.spacingM / 2,
      borderTopEndRadius: theme.spacingM / 2,
    },
    handle: {
      alignSelf: 'center',
      width: 135,
      height: HANDLE_HEIGHT,
      marginTop: theme.spacingS,
      marginBottom: theme.spacingM,
      borderRadius: 10,
      backgroundColor: theme.colorTextNormal,
    },
    frame: { flexGrow: 0 },
    content: { paddingHorizontal: theme.spacingS, paddingBottom: theme.spacingM },
  }),
);
