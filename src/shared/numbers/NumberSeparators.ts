/** The separators by the keys that the backend's settings name; they may also name the character. */
export const NumberSeparators = {
  NUMBER_SEPARATOR_NONE: '',
  NUMBER_SEPARATOR_POINT: '.',
  NUMBER_SEPARATOR_COMMA: ',',
  NUMBER_SEPARATOR_SPACE: ' ',
  NUMBER_SEPARATOR_APOSTROPHE: "'",
  '.': '.',
  ',': ',',
  ' ': ' ',
  "'": "'",
} as const;

export type NumberSeparatorTypes = keyof typeof NumberSeparators;
