/** What was typed on a keyboard for Arabic or Persian, with the digits that chargers and codes have. */
export const toPlainDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));
