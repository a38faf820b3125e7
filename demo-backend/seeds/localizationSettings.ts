/*
 * Sets how numbers, dates and times are written: with a point, two decimals and nothing between
 * thousands, 1234.5 becomes 1234.50. `satisfies` makes the compiler refuse a format that the app
 * does not know.
 */
import type { LocalizationSettingsSchema } from '@/platform/backend-client';
import type { DateFormatTypes, TimeFormatTypes } from '@/shared/dates/useDateTimeFormat';
import type { NumberSeparatorTypes } from '@/shared/numbers/numbers';

export const localizationSettings: LocalizationSettingsSchema = {
  decimal_separator: 'NUMBER_SEPARATOR_POINT' satisfies NumberSeparatorTypes,
  thousands_separator: 'NUMBER_SEPARATOR_NONE' satisfies NumberSeparatorTypes,
  decimals: 2,
  date_format: 'DATE_FORMAT_Y_M_D_DASH' satisfies DateFormatTypes,
  default_time_format: 'TIME_FORMAT_AM_PM' satisfies TimeFormatTypes,
};
