/*
 * Wraps the design system's select for a list of labelled values. Whether it is open is kept here,
 * while the chosen value belongs to the caller, who gets each change through onChange and has to
 * pass it back.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Select } from '@/design_system/components';

interface DevEndpointsSelectProps {
  label: string;
  enabledOptions: { label: string; value: string }[];
  /**
   * Left out, it becomes an empty string, so the select gets a string either way.
   */
  selectedOption?: string;
  onChange: (value: string) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
}

export const DevEndpointsSelect = ({
  label,
  enabledOptions,
  selectedOption = '',
  onChange,
  placeholder = '',
  style,
}: DevEndpointsSelectProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Select
      label={label}
      placeholder={placeholder}
      items={enabledOptions}
      value={selectedOption}
      open={isOpen}
      setOpen={setIsOpen}
      onChangeValue={onChange}
      searchable
      closeOnOutsideClick
      style={style}
    />
  );
};
