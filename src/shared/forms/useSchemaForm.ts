import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import {
  useController,
  useForm,
  useWatch,
  type Control,
  type FieldError,
  type FieldValues,
  type Resolver,
  type UseFormProps,
} from 'react-hook-form';

import { openForms } from '@/core/language/openForms';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import type { yup } from '@/core/validation';

/** What a form shows of a failure: in all, and by field. */
export interface FormError {
  message?: string;
  fieldErrors?: Record<string, string[]>;
}

/** One that follows the typed values is made by `yup.lazy`. */
type Schema<Values extends FieldValues> = yup.ObjectSchema<Values> | yup.Lazy<Values>;

interface SchemaForm<Values extends FieldValues> extends Pick<
  UseFormProps<Values>,
  'mode' | 'shouldFocusError'
> {
  schema: Schema<Values>;
  /** When they change, the fields follow that the driver hasn't touched. */
  defaultValues: Values;
  /** `isOwn` tells which of them the driver has changed. It answers `true` once they are stored. */
  onSubmit: (values: Values, isOwn: (name: string) => boolean) => unknown;
  /** Why the backend hasn't taken the values. */
  error?: FormError | null;
}

/** The type of what the backend says of a field. */
const REFUSED = 'refused';

/** What new answers leave as it is. */
const KEPT = {
  keepDirtyValues: true,
  keepErrors: true,
  keepIsSubmitted: true,
  keepSubmitCount: true,
  keepTouched: true,
};

/** A form whose values are checked by a schema before they are sent, and by the backend after it. */
export function useSchemaForm<Values extends FieldValues>({
  schema,
  defaultValues,
  onSubmit,
  error,
  ...options
}: SchemaForm<Values>) {
  const {
    clearErrors,
    control,
    formState,
    getValues,
    handleSubmit,
    reset,
    setError,
    setFocus,
    setValue,
    trigger,
  } = useForm({
    ...options,
    values: rename(defaultValues) as never,
    resetOptions: KEPT,
    resolver: checkWith(schema, Object.keys(defaultValues)),
  });

  // What it said in the former language goes. The typed values stay.
  const language = useAppSelector(selectUserLanguage);
  useEffect(() => clearErrors(), [clearErrors, language]);

  const fieldErrors = error?.fieldErrors;
  useEffect(() => {
    for (const [field, [message]] of Object.entries(fieldErrors ?? {})) {
      setError(toKey(field) as never, { type: REFUSED, message });
    }
  }, [setError, fieldErrors]);

  /** By the schema. What the backend has refused may be right once another field has changed. */
  const isInvalid = (name: string) => {
    const fault = formState.errors[toKey(name)];
    return !!fault && fault.type !== REFUSED;
  };

  /** Changes fields in the driver's place. What was wrong with them is forgotten. */
  const change = (values: Partial<Values>) => {
    for (const [name, value] of Object.entries(values)) {
      setValue(toKey(name) as never, value as never, { shouldDirty: true });
      clearErrors(toKey(name) as never);
    }
  };

  const names = Object.keys(defaultValues);
  /** What the driver has changed. The rest is the backend's: newer answers take its place. */
  const isOwn = (name: string) => toKey(name) in formState.dirtyFields;
  const hasOwn = useEffectEvent(() => names.some(isOwn));

  const screen = useContext(NavigationContext);
  useEffect(() => {
    // Where he has gone to another part of the app, the form may stay for days, also after it was saved.
    const isLeft = () => screen?.getParent()?.isFocused() === false;
    const isTyped = () => !isLeft() && hasOwn();
    openForms.add(isTyped);
    return () => void openForms.delete(isTyped);
  }, [screen]);

  const save = async (values: Values) => {
    const isStored = await onSubmit(values, isOwn);
    if (isStored === true) reset(getValues(), { keepDirtyValues: false, keepValues: true });
  };

  return {
    control,
    submit: handleSubmit(save),
    isSubmitting: formState.isSubmitting,
    /** How often the driver has tried to send it. */
    submitCount: formState.submitCount,
    alertText: error && findAlertText(error, Object.keys(defaultValues)),
    isInvalid,
    isOwn,
    focus: (name: string) => setFocus(toKey(name) as never),
    /** For fields whose rules depend on others: what was wrong with them may be right now. */
    checkFaults: (names: string[]) => void trigger(names.filter(isInvalid).map(toKey) as never),
    change,
  };
}

/** One field of such a form. */
export const useField = <Values extends FieldValues>(
  control: Control<Values>,
  name: keyof Values & string,
) => useController({ control, name: toKey(name) as never });

/** What the form holds at the moment. */
export const useValues = <Values extends FieldValues>(control: Control<Values>, names: string[]) =>
  pick(useWatch({ control }), names);

/** The library takes some signs for those of paths. Our names are none: "terms-1.2" is one field. */
const toKey = (name: string) => name.replace(/[.[\]"'|]/g, (sign) => `&${sign.charCodeAt(0)};`);

const rename = (values: object) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [toKey(name), value]));

const pick = (typed: FieldValues, names: string[]) =>
  Object.fromEntries(names.map((name) => [name, typed[toKey(name)]]));

/** Lets the library ask the schema, which knows the fields by their own names. */
const checkWith = <Values extends FieldValues>(schema: Schema<Values>, names: string[]) =>
  (async (typed) => {
    try {
      return {
        values: await schema.validate(pick(typed, names), { abortEarly: false }),
        errors: {},
      };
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

/** What stands above the fields: the failure in all, and what none of them shows. */
export function findAlertText({ message, fieldErrors = {} }: FormError, fields: string[]) {
  const others = Object.entries(fieldErrors).filter(([field]) => !fields.includes(field));
  const texts = [message, ...others.map(([, [text]]) => text)].filter(Boolean);
  return [...new Set(texts)].join('\n') || undefined;
}
