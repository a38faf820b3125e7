/*
 * Shows the chosen entry's label in a control and opens the list of entries beside it. Opening and
 * closing go through setOpen, and the open prop that comes back decides whether the list is drawn.
 * Meanwhile useListPlacement gets the size that the list would like, and the place prop says where
 * it goes.
 */
import { useEffect, useId, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Typography } from '@/design_system/components/Typography';
import { keys } from '@/platform/keys';

import { DropdownList, frameHeight } from './DropdownList';
import type { DropdownItem, DropdownPickerProps } from './types';
import { useListPlacement } from './useListPlacement';

/** The last row is cut, so that a long list looks like one. */
const SHOWN_ROWS = 5.5;

/** A control that opens a list to choose from. The caller keeps the value and whether it is open. */
export const DropdownPicker = <Value,>({
  setValue,
  onChangeValue,
  open,
  setOpen,
  onOpen,
  onClose,
  placeholder,
  zIndex,
  zIndexInverse,
  disabled,
  onPlace,
  testID,
  ...list
}: DropdownPickerProps<Value>) => {
  const { items, value, look, name, place, searchable = false, isSearchOverControl } = list;
  const id = useId();
  const control = useRef<View>(null);
  // A value that no entry has shows the placeholder.
  const text = items.find((item) => item.value === value)?.label ?? placeholder;

  // With rows 40 high, 3 entries ask for 120 and 20 entries for 220. A search field over the
  // control takes no room in the list.
  useListPlacement(control, {
    open,
    searchable,
    rowsHeight: Math.min(items.length, SHOWN_ROWS) * look.listItem.height,
    frameHeight: frameHeight(searchable && !isSearchOverControl),
    onPlace,
  });

  // Remembers the last state, so that neither the first render nor a new callback counts as
  // opening or closing.
  const wasOpen = useRef(open);
  useEffect(() => {
    if (wasOpen.current === open) return;
    wasOpen.current = open;
    if (open) onOpen?.();
    else onClose?.();
  }, [open, onOpen, onClose]);

  const show = () => setOpen(true);
  // The focused list or field is about to vanish, so the focus returns to the control.
  const hide = () => {
    setOpen(false);
    keys.focus(control.current);
  };
  // Picking the chosen entry again only closes the list, without reporting a change.
  const pick = (item: DropdownItem<NonNullable<Value>>) => {
    hide();
    if (item.value === value) return;
    setValue?.(() => item.value);
    onChangeValue?.(item.value);
  };

  // The wrapper is raised only while open. A disabled control draws no list, even if open is set.
  return (
    <View style={open && { zIndex: place.direction === 'top' ? zIndex : zIndexInverse }}>
      <Pressable
        ref={control}
        role="combobox"
        aria-label={name}
        aria-expanded={open}
        {...(open && { 'aria-controls': id })}
        accessibilityValue={{ text }}
        disabled={disabled}
        onPress={open ? hide : show}
        {...keys.keyActions({ ' ': !disabled && show, ArrowDown: show, ArrowUp: show })}
        testID={testID}
        style={[styles.control, look.control]}
      >
        <Typography numberOfLines={1} style={[styles.text, look.text]}>
          {text}
        </Typography>
        {look.arrow}
      </Pressable>
      {open && !disabled && <DropdownList {...list} id={id} onPick={pick} onClose={hide} />}
    </View>
  );
};

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  text: { flex: 1 },
});
