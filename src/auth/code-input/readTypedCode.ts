import { toPlainDigits } from '@/shared/numbers/toPlainDigits';

/** What a code field holds after its text has changed. */
export function readTypedCode(text: string, before: string, length: number) {
  const digits = toPlainDigits(text).replace(/\D/g, '');
  // A pasted code takes the place of what was there.
  const isPasted = digits.length - before.length >= length;
  return isPasted ? digits.slice(-length) : digits.slice(0, length);
}
