import type { Control, FieldValues } from 'react-hook-form';

import { Input, type InputProps } from '@/design_system/components';

import { useField } from './useSchemaForm';

interface FormInputProps<Values extends FieldValues> extends InputProps {
  control: Control<Values>;
  name: keyof Values & string;
}

/** A text field of a form, with what is wrong with its value. */
export const FormInput = <Values extends FieldValues>({
  control,
  name,
  ...rest
}: FormInputProps<Values>) => {
  const { field, fieldState } = useField(control, name);
  return (
    <Input
      {...rest}
      formControlRef={field.ref}
      value={field.value}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      error={fieldState.invalid}
      errorMessage={fieldState.error?.message}
    />
  );
};
