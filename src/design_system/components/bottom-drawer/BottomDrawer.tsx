import {
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';
import { keys } from '@/platform/keys';
import {
  BottomSheet,
  BottomSheetScrollView,
  type BottomSheetMethods,
  type BottomSheetScrollViewMethods,
} from '@/platform/sheet';

import { DrawerHandle, DrawerHandleContext } from './DrawerHandle';

export interface BottomDrawerHandle {
  /** Shows the main content, from its top. */
  open: () => void;
  expand: () => void;
  close: () => void;
}

interface BottomDrawerProps {
  bottomDrawerRef: Ref<BottomDrawerHandle>;
  sheetRef: RefObject<BottomSheetMethods | null>;
  scrollViewRef: RefObject<BottomSheetScrollViewMethods | null>;
  /** What the drawer shows when it opens; its height decides how far that is. */
  mainContent: ReactNode;
  additionalContent?: ReactNode;
  /** Hears of each new place: -1 closed, 0 open, 1 expanded. */
  setSnapIndex: (index: number) => void;
  testID?: string;
  /** What screen readers call the handle. */
  'aria-label'?: string;
}

const CLOSED = -1;
const INDICATOR_HEIGHT = 5;

/** A sheet at the bottom of a screen, which its parent opens, expands and closes, and a finger too. */
export const BottomDrawer = ({
  bottomDrawerRef,
  sheetRef,
  scrollViewRef,
  mainContent,
  additionalContent,
  setSnapIndex,
  testID,
  'aria-label': name,
}: BottomDrawerProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const [mainHeight, setMainHeight] = useState(1);
  const [index, setIndex] = useState(CLOSED);
  const isClosed = index === CLOSED;

  const snapPoints = useMemo(
    () => [mainHeight + 2 * theme.spacingS + INDICATOR_HEIGHT, '90%'],
    [mainHeight, theme],
  );

  useImperativeHandle(bottomDrawerRef, () => ({
    open() {
      sheetRef.current?.snapToIndex(0);
      scrollViewRef.current?.scrollTo({ y: 0, animated: false });
    },
    expand: () => sheetRef.current?.expand(),
    close: () => sheetRef.current?.close(),
  }));

  const frame = useRef<View>(null);
  useEffect(() => (isClosed ? undefined : keys.borrowFocus(frame.current)), [isClosed]);

  return (
    <View
      ref={frame}
      // A closed drawer lies below the screen: neither keys nor screen readers find it there.
      {...{ inert: isClosed }}
      aria-hidden={isClosed}
      tabIndex={-1}
      {...keys.keyActions({ Escape: () => sheetRef.current?.close() })}
      style={styles.frame}
    >
      <DrawerHandleContext.Provider value={{ name, index }}>
        <BottomSheet
          ref={sheetRef}
          index={CLOSED}
          snapPoints={snapPoints}
          enableDynamicSizing={false}
          enablePanDownToClose
          onAnimate={(_from, to) => setIndex(to)}
          onChange={setSnapIndex}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          handleComponent={DrawerHandle}
          containerStyle={containerStyle}
          backgroundStyle={styles.background}
          handleStyle={styles.handle}
          handleIndicatorStyle={styles.indicator}
        >
          <BottomSheetScrollView
            ref={scrollViewRef}
            testID={testID}
            style={styles.ground}
            contentContainerStyle={styles.content}
          >
            <View onLayout={({ nativeEvent }) => setMainHeight(nativeEvent.layout.height)}>
              {mainContent}
            </View>
            {additionalContent && (
              // Keys lead below the screen, too: what has the focus has to be seen.
              <View onFocus={() => sheetRef.current?.expand()}>{additionalContent}</View>
            )}
          </BottomSheetScrollView>
        </BottomSheet>
      </DrawerHandleContext.Provider>
    </View>
  );
};

// Browsers scroll to what has the focus, even a box that only hides what runs over.
const containerStyle =
  Platform.OS === 'web' ? ({ overflowX: 'clip', overflowY: 'clip' } as ViewStyle) : undefined;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    frame: {
      ...StyleSheet.absoluteFill,
      pointerEvents: 'box-none',
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    background: { backgroundColor: theme.colorBase, borderRadius: 0 },
    handle: { alignItems: 'center', paddingVertical: theme.spacingS },
    indicator: {
      width: 135,
      height: INDICATOR_HEIGHT,
      borderRadius: 10,
      backgroundColor: theme.colorTextNormal,
    },
    ground: { backgroundColor: theme.colorBase },
    content: { paddingHorizontal: theme.spacingS, paddingBottom: theme.spacingM },
  }),
);
