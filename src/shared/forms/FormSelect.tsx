import { useState } from 'react';
import type { Control, FieldValues } from 'react-hook-form';

import { Select, type SelectProps } from '@/design_system/components';

import { useField } from './useSchemaForm';

interface FormSelectProps<Values extends FieldValues> extends Omit<
  SelectProps<string>,
  'value' | 'open' | 'setOpen'
> {
  control: Control<Values>;
  name: keyof Values & string;
}

/** A choice in a form, with what is wrong with it. */
export const FormSelect = <Values extends FieldValues>({
  control,
  name,
  onChangeValue,
  ...rest
}: FormSelectProps<Values>) => {
  const { field, fieldState } = useField(control, name);
  const [open, setOpen] = useState(false);
  return (
    <Select
      {...rest}
      closeOnOutsideClick
      open={open}
      setOpen={setOpen}
      value={field.value}
      onChangeValue={(value) => {
        field.onChange(value);
        onChangeValue?.(value);
      }}
      error={fieldState.invalid}
      errorMessage={fieldState.error?.message}
    />
  );
};
