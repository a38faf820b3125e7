/** The time patterns by the keys that the backend's settings name. */
export const TimeFormats = {
  TIME_FORMAT_24_HOURS: 'HH:mm',
  TIME_FORMAT_AM_PM: 'h:mm a',
} as const;

export type TimeFormatTypes = keyof typeof TimeFormats;
