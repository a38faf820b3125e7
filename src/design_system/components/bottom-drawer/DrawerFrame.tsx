import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { keys } from '@/platform/keys';

interface DrawerFrameProps {
  isClosed: boolean;
  onEscape: () => void;
  onLayout: ViewProps['onLayout'];
  children: ReactNode;
}

/** Leads keys and screen readers into an open drawer, and keeps them out of one below the screen. */
export const DrawerFrame = ({ isClosed, onEscape, onLayout, children }: DrawerFrameProps) => {
  const frame = useRef<View>(null);
  useEffect(() => (isClosed ? undefined : keys.borrowFocus(frame.current)), [isClosed]);
  return (
    <View
      ref={frame}
      onLayout={onLayout}
      {...{ inert: isClosed }}
      aria-hidden={isClosed}
      tabIndex={-1}
      {...keys.keyActions({ Escape: onEscape })}
      style={styles.frame}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    // Browsers would draw a ring around the whole screen.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
