import type { Control, FieldValues } from 'react-hook-form';

import { Dropdown, type DropdownProps } from '../Dropdown';
import { useField } from './useSchemaForm';

interface FormSelectProps<Values extends FieldValues> extends Omit<DropdownProps<string>, 'value'> {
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
  return (
    <Dropdown
      {...rest}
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
