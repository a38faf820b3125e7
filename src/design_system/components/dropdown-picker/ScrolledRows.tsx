import { useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';

import { HangingScrollView } from '@/platform/hanging-list';

interface ScrolledRowsProps<Item> {
  items: Item[];
  rowHeight: number;
  maxHeight: number;
  /** This row is kept in sight; -1 for none. */
  shownRow: number;
  renderRow: (item: Item, row: number) => ReactNode;
}

/** Rows are drawn by so many at a time. */
const CHUNK = 10;

/** Rows of one height that scroll. Only those near to what is seen are drawn, so long lists open at once. */
export const ScrolledRows = <Item,>({
  items,
  rowHeight,
  maxHeight,
  shownRow,
  renderRow,
}: ScrolledRowsProps<Item>) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [chunk, setChunk] = useState(() => Math.floor(Math.max(shownRow, 0) / CHUNK));

  const show = () => {
    const top = shownRow * rowHeight;
    const lowest = top + rowHeight - maxHeight;
    if (shownRow < 0 || (top >= offset.current && lowest <= offset.current)) return;
    scrollView.current?.scrollTo({ y: Math.max(0, (top + lowest) / 2), animated: false });
  };
  useEffect(show, [shownRow, rowHeight, maxHeight, items.length]);

  const first = Math.max(0, (chunk - 1) * CHUNK);
  return (
    <HangingScrollView
      ref={scrollView}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onLayout={show}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
        setChunk(Math.floor(Math.max(offset.current, 0) / rowHeight / CHUNK));
      }}
      style={{ maxHeight }}
    >
      <View style={{ height: items.length * rowHeight, paddingTop: first * rowHeight }}>
        {items
          .slice(first, (chunk + 3) * CHUNK)
          .map((item, index) => renderRow(item, first + index))}
      </View>
    </HangingScrollView>
  );
};
