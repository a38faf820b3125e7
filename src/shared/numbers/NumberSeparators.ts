// A number must not break at the end of a line: "345 kr" would be left of "12 345 kr".
const BLANK = '\u00a0';

/** The separators by the keys that the backend's settings name; they may also name the character. */
export const NumberSeparators = {
  NUMBER_SEPARATOR_NONE: '',
  NUMBER_SEPARATOR_POINT: '.',
  NUMBER_SEPARATOR_COMMA: ',',
  NUMBER_SEPARATOR_SPACE: BLANK,
  NUMBER_SEPARATOR_APOSTROPHE: "'",
  '.': '.',
  ',': ',',
  ' ': BLANK,
  "'": "'",
} as const;

export type NumberSeparatorTypes = keyof typeof NumberSeparators;
