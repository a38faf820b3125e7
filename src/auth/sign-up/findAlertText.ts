import type { FormError } from '@/shared/forms/useFormErrors';

/** What a form says above its fields: all that none of them will show. */
export function findAlertText({ message, fieldErrors = {} }: FormError, fields: string[]) {
  const named = Object.entries(fieldErrors);
  if (!named.length) return message;
  const texts = named.filter(([field]) => !fields.includes(field)).map(([, [text]]) => text);
  return texts.join('\n') || undefined;
}
