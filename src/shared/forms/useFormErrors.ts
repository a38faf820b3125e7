import { useEffect } from 'react';
import type { FieldValues, Path, UseFormSetError } from 'react-hook-form';

/** What a form shows of a failure: in all, and by field. */
export interface FormError {
  message?: string;
  fieldErrors?: Record<string, string[]>;
}

/** Puts what the backend says about single fields on those fields of the form. */
export function useFormErrors<Values extends FieldValues>(
  setError: UseFormSetError<Values>,
  fieldErrors: FormError['fieldErrors'],
) {
  useEffect(() => {
    for (const [field, [message]] of Object.entries(fieldErrors ?? {})) {
      setError(field as Path<Values>, { message });
    }
  }, [setError, fieldErrors]);
}
