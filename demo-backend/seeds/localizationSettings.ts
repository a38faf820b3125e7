import type { LocalizationSettingsSchema } from '@/platform/backend-client';

export const localizationSettings: LocalizationSettingsSchema = {
  decimal_separator: 'NUMBER_SEPARATOR_POINT',
  thousands_separator: 'NUMBER_SEPARATOR_NONE',
  decimals: 2,
  date_format: 'DATE_FORMAT_Y_M_D_DASH',
  default_time_format: 'TIME_FORMAT_AM_PM',
};
