import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ListPlace } from './placeList';

export interface DropdownItem<Value = string> {
  label: string;
  value: Value;
  disabled?: boolean;
  /** Stands before the label. */
  icon?: ReactNode;
}

/** What the caller of a dropdown decides. */
export interface DropdownProps<Value> {
  items: DropdownItem<NonNullable<Value>>[];
  /** Taken from callers that keep their list in a state; the dropdown never changes the list. */
  setItems?: (items: DropdownItem<NonNullable<Value>>[]) => void;
  value: Value;
  /** Gets a function from the old value to the new one. */
  setValue?: (change: (previous: Value) => Value) => void;
  onChangeValue?: (value: NonNullable<Value>) => void;
  open: boolean;
  setOpen: (open: boolean) => void;
  onOpen?: () => void;
  onClose?: () => void;
  placeholder?: string;
  searchable?: boolean;
  searchPlaceholder?: string;
  /** Lays the search field over the closed control; else it stands in the list. */
  isSearchOverControl?: boolean;
  /** Stands in the list when a search finds nothing. */
  emptyResult?: ReactNode;
  /** Stacking of the open dropdown when its list hangs below it, */
  zIndex?: number;
  /** and when its list stands above it. */
  zIndexInverse?: number;
}

/** How a dropdown looks. */
export interface DropdownLook {
  control: StyleProp<ViewStyle>;
  text: StyleProp<TextStyle>;
  searchField: StyleProp<TextStyle>;
  list: StyleProp<ViewStyle>;
  listItem: ViewStyle & { height: number };
  selectedItemLabel: StyleProp<TextStyle>;
  disabledItemLabel: StyleProp<TextStyle>;
  arrow: ReactElement;
  tick: ReactElement;
}

export interface DropdownPickerProps<Value> extends DropdownProps<Value> {
  look: DropdownLook;
  place: ListPlace;
  onPlace: (place: ListPlace) => void;
  disabled?: boolean;
  /** What the dropdown is for, said by screen readers. */
  name?: string;
  testID?: string;
}
