import { useEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type Role, type ScrollView } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { useTheme } from '@/design_system/theme';
import { HangingScrollView } from '@/platform/hanging-list';

import { DropdownOption } from './DropdownOption';
import type { ListPlace } from './placeList';
import type { DropdownItem, DropdownLook } from './types';

interface DropdownRowsProps<Value> {
  items: DropdownItem<Value>[];
  selectedRow: number;
  /** Chosen by the keys, not yet picked; -1 for none. */
  activeRow: number;
  look: DropdownLook;
  place: ListPlace;
  emptyResult?: ReactNode;
  /** Each row's id is this one, a dash and its number. */
  id: string;
  name?: string;
  ref: Ref<View>;
  onPick: (item: DropdownItem<Value>) => void;
}

// Phones know no list box.
const listRole = Platform.OS === 'web' ? ('listbox' as Role) : 'list';

/** The entries of an open dropdown, or what stands for none. */
export const DropdownRows = <Value,>({
  items,
  selectedRow,
  activeRow,
  look,
  place: { direction, rowsHeight },
  emptyResult,
  id,
  name,
  ref,
  onPick,
}: DropdownRowsProps<Value>) => {
  const { theme } = useTheme();
  const edgeRow = direction === 'top' ? 0 : items.length - 1;
  return (
    <View
      ref={ref}
      id={id}
      role={listRole}
      aria-label={name}
      aria-activedescendant={activeRow < 0 ? undefined : `${id}-${activeRow}`}
      tabIndex={-1}
      style={styles.rows}
    >
      <ScrolledRows
        items={items}
        rowHeight={look.listItem.height}
        maxHeight={rowsHeight}
        shownRow={activeRow < 0 ? selectedRow : activeRow}
        renderRow={(item, row) => (
          <DropdownOption
            key={row}
            id={`${id}-${row}`}
            item={item}
            isSelected={row === selectedRow}
            isActive={row === activeRow}
            isAtEdge={row === edgeRow}
            look={look}
            onPress={() => onPick(item)}
          />
        )}
      />
      {!items.length && (
        <View aria-live="polite" style={[look.listItem, styles.empty]}>
          {emptyResult ?? <Typography style={{ color: theme.colorTextMuted }}>–</Typography>}
        </View>
      )}
    </View>
  );
};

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
const ScrolledRows = <Item,>({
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

const styles = StyleSheet.create({
  // The row that the keys have reached shows by itself.
  rows: { outlineStyle: 'solid', outlineWidth: 0 },
  empty: { alignItems: 'center', justifyContent: 'center', borderColor: 'transparent' },
});
