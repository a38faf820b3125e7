import { useEffect } from 'react';
import {
  useController,
  useForm,
  type Control,
  type FieldError,
  type FieldValues,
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
    defaultValues: rename(defaultValues) as never,
    resolver: checkWith(schema, Object.keys(defaultValues)),
    mode,
  });

  // What it said in the former language goes. The typed values stay.
  const language = useAppSelector(selectUserLanguage);
  useEffect(() => reset(undefined, { keepValues: true }), [reset, language]);

  const fieldErrors = error?.fieldErrors;
  useEffect(() => {
    for (const [field, [message]] of Object.entries(fieldErrors ?? {})) {
      setError(toKey(field) as never, { message });
    }
  }, [setError, fieldErrors]);

  return {
    control,
    submit: handleSubmit(onSubmit),
    isSubmitting: formState.isSubmitting,
    alertText: error && findAlertText(error, Object.keys(defaultValues)),
  };
}

/** One field of such a form. */
export const useField = <Values extends FieldValues>(
  control: Control<Values>,
  name: keyof Values & string,
) => useController({ control, name: toKey(name) as never });

/** The library takes some signs for those of paths. Our names are none: "terms-1.2" is one field. */
const toKey = (name: string) => name.replace(/[.[\]"'|]/g, (sign) => `&${sign.charCodeAt(0)};`);

const rename = (values: object) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [toKey(name), value]));

/** Lets the library ask the schema, which knows the fields by their own names. */
const checkWith = <Values extends FieldValues>(schema: yup.ObjectSchema<Values>, names: string[]) =>
  (async (typed) => {
    const values = Object.fromEntries(names.map((name) => [name, typed[toKey(name)]]));
    try {
      return { values: await schema.validate(values, { abortEarly: false }), errors: {} };
    } catch (failure) {
      const { inner } = failure as yup.ValidationError;
      if (!inner) throw failure;
      const errors: Record<string, FieldError> = {};
      for (const { path = '', type = '', message } of inner) {
        // A name with a point stands in brackets there.
        errors[toKey(path.replace(/^\["|"\]$/g, ''))] ??= { type, message };
      }
      return { values: {}, errors };
    }
  }) as Resolver<Values>;

/** What stands above the fields: all that none of them shows. */
function findAlertText({ message, fieldErrors = {} }: FormError, fields: string[]) {
  const named = Object.entries(fieldErrors);
  if (!named.length) return message;
  const texts = named.filter(([field]) => !fields.includes(field)).map(([, [text]]) => text);
  return texts.join('\n') || undefined;
}
