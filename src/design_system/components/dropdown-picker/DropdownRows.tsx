import type { ReactNode, Ref } from 'react';
import { Platform, StyleSheet, View, type Role } from 'react-native';

import { Typography } from '@/design_system/components/typography';
import { useTheme } from '@/design_system/theme';

import { DropdownOption } from './DropdownOption';
import type { ListPlace } from './placeList';
import { ScrolledRows } from './ScrolledRows';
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

const styles = StyleSheet.create({
  // The row that the keys have reached shows by itself.
  rows: { outlineStyle: 'solid', outlineWidth: 0 },
  empty: { alignItems: 'center', justifyContent: 'center', borderColor: 'transparent' },
});
