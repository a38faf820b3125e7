import { getResponseErrorMessage, isMessageNonEmpty } from '@/core/api';
import { translateKey } from '@/translations';

import type { FormError } from './useSchemaForm';

/** What a screen says about a failed press: the backend's words, or that something went wrong. */
export function getFailureMessage(
  failure: unknown,
  wordless = translateKey('common:generic-error.message'),
) {
  if (!failure) return undefined;
  const { message = '' } = getResponseErrorMessage(failure) ?? {};
  return isMessageNonEmpty(message) ? message : wordless;
}

/** The same for a form, which also shows what the backend says about single fields. */
export function getFormError(failure: unknown): FormError | null {
  if (!failure) return null;
  const { fieldErrors } = getResponseErrorMessage(failure) ?? {};
  const hasWords = Object.keys(fieldErrors ?? {}).length > 0;
  return { message: getFailureMessage(failure, hasWords ? '' : undefined), fieldErrors };
}
