import { createContext, use, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { ScreenContainerScrollView } from './ScreenContainerScrollView';
import { ScrollHint, useScrollHint } from './ScrollHint';
import type { ScreenFrameProps } from './useScreenFrame';

const RevealContext = createContext((_view: View) => {});

/** For what must be seen when it appears: its view's properties scroll it into sight. */
export function useRevealed() {
  const reveal = use(RevealContext);
  const view = useRef<View>(null);
  const isSeen = useRef(false);
  const onLayout = () => {
    if (!isSeen.current && view.current) reveal(view.current);
    isSeen.current = true;
  };
  return { ref: view, onLayout };
}

/** The room beneath what is scrolled into sight. */
const MARGIN = 40;
/** A last, lesser button is no reason for the hint. */
const SLACK = 100;

/** The frame of a screen whose main button can lie below what a small phone shows. */
export const ScreenContainerLongView = (props: ScreenFrameProps) => {
  const frame = useRef<View>(null);
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [height, setHeight] = useState(Infinity);
  const { hint, onScroll, onContentSizeChange } = useScrollHint(height + SLACK);

  const reveal = (view: View) =>
    view.measureInWindow((_left, top, _width, ownHeight) =>
      frame.current?.measureInWindow((_frameLeft, frameTop) => {
        const hidden = top + ownHeight + MARGIN - (frameTop + height);
        if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden });
      }),
    );

  return (
    <View
      ref={frame}
      style={styles.frame}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <RevealContext value={reveal}>
        <ScreenContainerScrollView
          {...props}
          ref={scrollView}
          onContentSizeChange={onContentSizeChange}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.y;
            onScroll(offset.current);
          }}
          scrollEventThrottle={16}
        />
      </RevealContext>
      <ScrollHint {...hint} isFloating />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
