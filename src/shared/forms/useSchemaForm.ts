import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect } from 'react';
import {
  useForm,
  type FieldValues,
  type Path,
  type Resolver,
  type UseFormProps,
} from 'react-hook-form';

import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import type { yup } from '@/core/validation';

/** What a form shows of a failure: in all, and by field. */
export interface FormError {
  message?: string;
  fieldErrors?: Record<string, string[]>;
}

interface SchemaForm<Values extends FieldValues> extends Pick<UseFormProps<Values>, 'mode'> {
  schema: yup.ObjectSchema<Values>;
  defaultValues: Values;
  onSubmit: (values: Values) => unknown;
  /** Why the backend hasn't taken the values. */
  error?: FormError | null;
}

/** A form whose values are checked by a schema before they are sent, and by the backend after it. */
export function useSchemaForm<Values extends FieldValues>({
  schema,
  defaultValues,
  onSubmit,
  error,
  mode,
}: SchemaForm<Values>) {
  const { control, formState, handleSubmit, reset, setError } = useForm({
    defaultValues: defaultValues as never,
    resolver: yupResolver(schema) as unknown as Resolver<Values>,
    mode,
  });

  // What it said in the former language goes. The typed values stay.
  const language = useAppSelector(selectUserLanguage);
  useEffect(() => reset(undefined, { keepValues: true }), [reset, language]);

  const fieldErrors = error?.fieldErrors;
  useEffect(() => {
    for (const [field, [message]] of Object.entries(fieldErrors ?? {})) {
      setError(field as Path<Values>, { message });
    }
  }, [setError, fieldErrors]);

  return {
    control,
    submit: handleSubmit(onSubmit),
    isSubmitting: formState.isSubmitting,
    alertText: error && findAlertText(error, Object.keys(defaultValues)),
  };
}

/** What stands above the fields: all that none of them shows. */
function findAlertText({ message, fieldErrors = {} }: FormError, fields: string[]) {
  const named = Object.entries(fieldErrors);
  if (!named.length) return message;
  const texts = named.filter(([field]) => !fields.includes(field)).map(([, [text]]) => text);
  return texts.join('\n') || undefined;
}
