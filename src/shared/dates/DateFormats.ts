/** The date patterns by the keys that the backend's settings name. */
export const DateFormats = {
  DATE_FORMAT_Y_M_D_DASH: 'yyyy-MM-dd',
  DATE_FORMAT_Y_M_D_DOT: 'yyyy.MM.dd',
  DATE_FORMAT_Y_M_D_SLASH: 'yyyy/MM/dd',
  DATE_FORMAT_Y_M_D_SPACE: 'yyyy MM dd',
  DATE_FORMAT_D_M_Y_DASH: 'dd-MM-yyyy',
  DATE_FORMAT_D_M_Y_DOT: 'dd.MM.yyyy',
  DATE_FORMAT_D_M_Y_SLASH: 'dd/MM/yyyy',
  DATE_FORMAT_D_M_Y_SPACE: 'dd MM yyyy',
  DATE_FORMAT_M_D_Y_DASH: 'MM-dd-yyyy',
  DATE_FORMAT_M_D_Y_DOT: 'MM.dd.yyyy',
  DATE_FORMAT_M_D_Y_SLASH: 'MM/dd/yyyy',
  DATE_FORMAT_M_D_Y_SPACE: 'MM dd yyyy',
} as const;

export type DateFormatTypes = keyof typeof DateFormats;
