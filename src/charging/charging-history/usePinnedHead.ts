import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/**
 * Keeps the head of a list in sight as long as that leaves the list half of the screen. Measure what seldom
 * changes its height: the head is drawn anew when it is pinned or let go.
 */
export function usePinnedHead() {
  const [room, setRoom] = useState(Infinity);
  const [height, setHeight] = useState(0);
  return {
    list: {
      onLayout: (event: LayoutChangeEvent) => setRoom(heightOf(event)),
      stickyHeaderIndices: height <= room / 2 ? [0] : [],
    },
    head: { onLayout: (event: LayoutChangeEvent) => setHeight(heightOf(event)) },
  };
}
