/** What a code field holds after its text has changed, in the digits of any keyboard. */
export function readTypedCode(text: string, before: string, length: number) {
  const digits = text
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace(/\D/g, '');
  // A pasted code takes the place of what was there.
  const isPasted = digits.length - before.length >= length;
  return isPasted ? digits.slice(-length) : digits.slice(0, length);
}
