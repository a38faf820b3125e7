/*
 * Shows the entries of an open dropdown and handles its keys, its search and the back button. The
 * search narrows the entries, and row numbers count within what it has found. The arrow keys move
 * an active row without choosing it; Enter or a press hands the entry to the caller, which also
 * does the closing. Focus stays on the list or its search field while the active row moves.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { takeBackButton } from '@/platform/back-button';
import { keys } from '@/platform/keys';

import { DropdownRows } from './DropdownRows';
import { DropdownSearch } from './DropdownSearch';
import type { DropdownItem, DropdownPickerProps } from './types';
import { useDropdownRows } from './useDropdownRows';

type DropdownListProps<Value> = Pick<
  DropdownPickerProps<Value>,
  | 'items'
  | 'value'
  | 'look'
  | 'place'
  | 'searchable'
  | 'searchPlaceholder'
  | 'isSearchOverControl'
  | 'emptyResult'
  | 'name'
> & {
  /** Of the rows: the control names what it has opened. */
  id: string;
  onPick: (item: DropdownItem<NonNullable<Value>>) => void;
  onClose: () => void;
};

/** What an open dropdown shows: its entries, and a field to search them. */
export const DropdownList = <Value,>({
  id,
  items,
  value,
  searchable = false,
  searchPlaceholder,
  isSearchOverControl = false,
  onPick,
  onClose,
  ...rest
}: DropdownListProps<Value>) => {
  // These stay in rest as well, because DropdownRows needs them too.
  const { look, name, place } = rest;
  const styles = useStyles();
  const list = useRef<View>(null);
  const { found, activeRow, search, move } = useDropdownRows(items);
  // Looked up among the found entries, so it is -1 when the search has left the chosen one out.
  const selectedRow = found.findIndex((item) => item.value === value);
  // Until the keys have reached a row, the arrows set out from the chosen one: with row 3 chosen,
  // ArrowDown moves on from 3.
  const reachedRow = activeRow < 0 ? selectedRow : activeRow;

  // Without a search field the rows must take the focus, or the key actions around them would hear
  // nothing. A search field focuses itself.
  useEffect(() => {
    if (!searchable) keys.focus(list.current);
  }, [searchable]);
  useEffect(() => takeBackButton(onClose), [onClose]);

  // With no active row the index is -1, which finds no entry, so Enter just closes the list.
  const pickActive = () => {
    const item = found[activeRow];
    if (item) onPick(item);
    else onClose();
  };
  // Home and End set out from just outside the rows, at -1 or found.length. In a searchable list
  // they and the space bar are left to the text field.
  const keyActions = keys.keyActions({
    ArrowDown: () => move(reachedRow, 1),
    ArrowUp: () => move(reachedRow, -1),
    Home: !searchable && (() => move(-1, 1)),
    End: !searchable && (() => move(found.length, -1)),
    ' ': !searchable && pickActive,
    Enter: pickActive,
    Escape: onClose,
    Tab: onClose,
  });

  // The active row's id must be built as DropdownRows builds it, or screen readers can't follow
  // the keys. A field over the control closes the list when touched, as the control beneath it
  // would.
  const searchField = searchable && (
    <DropdownSearch
      aria-label={searchPlaceholder ?? name}
      aria-controls={id}
      aria-activedescendant={activeRow < 0 ? undefined : `${id}-${activeRow}`}
      placeholder={searchPlaceholder}
      onChangeText={search}
      onSubmitEditing={pickActive}
      onTouch={isSearchOverControl ? onClose : undefined}
      style={isSearchOverControl ? styles.searchOverControl : [styles.search, look.searchField]}
    />
  );
  // This layer covers the control but lets presses through to it. The direction names the list's
  // edge that meets the control: 'top' hangs the list below it.
  return (
    <View {...keyActions} style={styles.overControl}>
      {isSearchOverControl && searchField}
      <View
        style={[styles.list, place.direction === 'top' ? styles.below : styles.above, look.list]}
      >
        {!isSearchOverControl && searchField}
        <DropdownRows
          {...rest}
          ref={list}
          id={id}
          items={found}
          selectedRow={selectedRow}
          activeRow={activeRow}
          onPick={onPick}
        />
      </View>
    </View>
  );
};

const GAP = 4;
/**
 * Used for the field's style and for frameHeight, so both change together: 4 + 12 + 36 + 14 = 66
 * with a field, 16 without.
 */
const SEARCH = { height: 36, margin: 7 };

/** What the list needs around its rows, some air at the edge of the screen included. */
export const frameHeight = (hasSearchField: boolean) =>
  GAP + 12 + (hasSearchField ? SEARCH.height + 2 * SEARCH.margin : 0);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    overControl: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    list: {
      position: 'absolute',
      start: 0,
      end: 0,
      overflow: 'hidden',
      borderRadius: theme.roundnessBorderRadius,
    },
    below: { top: '100%', marginTop: GAP },
    above: { bottom: '100%', marginBottom: GAP, flexDirection: 'column-reverse' },
    search: { ...SEARCH, borderRadius: theme.roundnessBorderRadius },
    // The arrow stays in sight.
    searchOverControl: {
      position: 'absolute',
      start: 1,
      end: 36,
      top: 2,
      bottom: 2,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color2,
    },
  }),
);
