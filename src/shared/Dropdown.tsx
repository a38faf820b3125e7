import { useState } from 'react';

import { Select, type SelectProps } from '@/design_system/components';

export type DropdownProps<Value> = Omit<
  SelectProps<Value>,
  'open' | 'setOpen' | 'closeOnOutsideClick'
>;

/** A dropdown list that opens and closes by itself. */
export const Dropdown = <Value,>(props: DropdownProps<Value>) => {
  const [isOpen, setIsOpen] = useState(false);
  return <Select {...props} open={isOpen} setOpen={setIsOpen} closeOnOutsideClick />;
};
