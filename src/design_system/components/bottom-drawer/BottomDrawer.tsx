import {
  useImperativeHandle,
  useMemo,
  useState,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';
import {
  BottomSheet,
  BottomSheetScrollView,
  type BottomSheetMethods,
  type BottomSheetScrollViewMethods,
} from '@/platform/sheet';

import { DrawerFrame } from './DrawerFrame';
import { DrawerHandle, DrawerHandleContext } from './DrawerHandle';
import { DrawerSightContext, useDrawerSight } from './DrawerSight';
import { SheetSignals } from './SheetSignals';
import { useDrawerHandle, type BottomDrawerHandle } from './useDrawerHandle';
import { CLOSED, useDrawerPlace } from './useDrawerPlace';
import { useScrollPlace } from './useScrollPlace';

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

const INDICATOR_HEIGHT = 5;
const OPEN = 0;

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

  const windowHeight = useWindowDimensions().height;
  // Bars above and below the screen leave the sheet less than the window.
  const [height, setHeight] = useState(windowHeight);
  const snapPoints = useMemo(() => {
    const handleHeight = 2 * theme.spacingS + INDICATOR_HEIGHT;
    // Large text can make the main content taller than the screen; expanding leads up all the same.
    return [Math.min(mainHeight + handleHeight, 0.85 * height), '90%'];
  }, [mainHeight, theme, height]);

  const { edgeRef, sight, onScroll: look } = useDrawerSight();
  const { scrollToTop, ...scrollEvents } = useScrollPlace(scrollViewRef, look);
  const { handle, isReadyRef, onReadyChange, onStopsChange, onArrive } = useDrawerHandle(
    sheetRef,
    scrollToTop,
  );
  const { index, isClosed, sheet, onFrameLayout, onMove } = useDrawerPlace(isReadyRef, (stop) => {
    onArrive();
    // There is room for the main content only.
    if (stop === OPEN) scrollToTop();
    setSnapIndex(stop);
  });
  useImperativeHandle(bottomDrawerRef, () => handle);

  return (
    <DrawerFrame
      isClosed={index === CLOSED}
      onEscape={handle.close}
      onLayout={(event) => {
        onFrameLayout(event);
        setHeight(event.nativeEvent.layout.height || windowHeight);
      }}
    >
      <DrawerHandleContext value={{ name, index }}>
        {sheet.isShown && (
          <BottomSheet
            ref={sheetRef}
            index={sheet.index}
            animateOnMount={false}
            snapPoints={snapPoints}
            enableDynamicSizing={false}
            enablePanDownToClose
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
            handleComponent={DrawerHandle}
            // The sheet's own background tells screen readers its English name.
            backgroundComponent={null}
            containerStyle={containerStyle}
            style={styles.ground}
            handleStyle={styles.handle}
            handleIndicatorStyle={styles.indicator}
          >
            <SheetSignals
              onChange={onReadyChange}
              onStopsChange={() => onStopsChange(isClosed())}
              onMove={onMove}
            />
            <View ref={edgeRef} style={styles.edge} />
            <BottomSheetScrollView
              ref={scrollViewRef}
              {...scrollEvents}
              testID={testID}
              contentContainerStyle={styles.content}
            >
              <View onLayout={({ nativeEvent }) => setMainHeight(nativeEvent.layout.height)}>
                {mainContent}
              </View>
              {additionalContent && (
                // Keys lead below the screen, too: what has the focus has to be seen.
                <View onFocus={handle.expand}>
                  <DrawerSightContext value={sight}>{additionalContent}</DrawerSightContext>
                </View>
              )}
            </BottomSheetScrollView>
          </BottomSheet>
        )}
      </DrawerHandleContext>
    </DrawerFrame>
  );
};

// Browsers scroll to what has the focus, even a box that only hides what runs over.
const containerStyle =
  Platform.OS === 'web' ? ({ overflowX: 'clip', overflowY: 'clip' } as ViewStyle) : undefined;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // The sheet is dragged by the whole line; a browser's ring belongs around the grip alone.
    handle: {
      alignSelf: 'center',
      paddingHorizontal: theme.spacingXS,
      paddingVertical: theme.spacingS,
      borderRadius: theme.roundnessBorderRadius,
    },
    indicator: {
      width: 135,
      height: INDICATOR_HEIGHT,
      borderRadius: 10,
      backgroundColor: theme.colorTextNormal,
    },
    edge: { position: 'absolute', top: 0 },
    ground: { backgroundColor: theme.colorBase },
    content: { paddingHorizontal: theme.spacingS, paddingBottom: theme.spacingM },
  }),
);
