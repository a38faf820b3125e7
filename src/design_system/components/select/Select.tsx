import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

import { DropdownPicker } from '@/design_system/components/dropdown-picker/DropdownPicker';
import type { DropdownProps } from '@/design_system/components/dropdown-picker/types';

import { SelectContainer } from './SelectContainer';
import { useSelectLook } from './useSelectLook';

export interface SelectProps<Value> extends DropdownProps<Value> {
  label?: string;
  /** What a dropdown without a label is for, said by screen readers. */
  name?: string;
  disabled?: boolean;
  error?: boolean;
  /** Shown while `error` is set. */
  errorMessage?: string;
  /** Closes the list with a press anywhere outside it. */
  closeOnOutsideClick?: boolean;
  testID?: string;
  /** Of the whole; `testID` is that of the control. */
  containerTestID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A dropdown list. The caller keeps the value and whether it is open. */
export const Select = <Value,>({
  label,
  name = label,
  error,
  errorMessage,
  closeOnOutsideClick,
  containerTestID,
  style,
  ref,
  ...picker
}: SelectProps<Value>) => {
  const { open, setOpen, disabled } = picker;
  const { look, place, onPlace } = useSelectLook({ disabled, open, error });
  return (
    <SelectContainer
      ref={ref}
      testID={containerTestID}
      label={label}
      disabled={disabled}
      error={error}
      errorMessage={errorMessage}
      selectDirection={place.direction}
      open={open}
      setOpen={setOpen}
      closeOnOutsideClick={closeOnOutsideClick}
      style={style}
    >
      <DropdownPicker {...picker} name={name} look={look} place={place} onPlace={onPlace} />
    </SelectContainer>
  );
};
