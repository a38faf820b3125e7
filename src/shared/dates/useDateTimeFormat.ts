import { useCallback } from 'react';

import { useSettings } from '@/core/settings/useSettings';
import { holdTogether } from '@/shared/numbers/numbers';
import { useLocalizationSettings } from '@/shared/useLocalizationSettings';

import {
  parseDate,
  parseTime,
  parseTimeGranularity,
  type DateValue,
  type TimeValue,
} from './dates';

const getPattern = (patterns: Record<string, string>, key: string | null | undefined) =>
  patterns[key ?? ''];

/** Writes dates and times as the operator's settings want them. */
export function useDateTimeFormat() {
  const { data: settings } = useLocalizationSettings();
  const { queryDateFormat } = useSettings();
  const datePattern =
    getPattern(DateFormats, settings.date_format) ?? DateFormats.DATE_FORMAT_Y_M_D_DASH;
  const queryPattern =
    getPattern(DateFormats, queryDateFormat) ?? DateFormats.DATE_FORMAT_Y_M_D_DASH;
  const timePattern =
    getPattern(TimeFormats, settings.default_time_format) ?? TimeFormats.TIME_FORMAT_AM_PM;
  const dateTimePattern = `${timePattern} ${datePattern}`;

  const formatDate = useCallback(
    (date: DateValue) => holdTogether(parseDate(date, datePattern)),
    [datePattern],
  );
  /** With minutes, the end of a period of that length which starts at the time. */
  const formatTime = useCallback(
    (time: TimeValue, minutes?: number | null) =>
      holdTogether(
        minutes ? parseTimeGranularity(time, minutes, timePattern) : parseTime(time, timePattern),
      ),
    [timePattern],
  );
  const formatDateTime = useCallback(
    (date: DateValue) => holdTogether(parseDate(date, dateTimePattern)),
    [dateTimePattern],
  );
  /** For dates in questions to the backend. */
  const formatServerDateTime = useCallback(
    (date: DateValue) => parseDate(date, queryPattern),
    [queryPattern],
  );
  return { formatDate, formatTime, formatDateTime, formatServerDateTime };
}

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

/** The time patterns by the keys that the backend's settings name. */
export const TimeFormats = {
  TIME_FORMAT_24_HOURS: 'HH:mm',
  TIME_FORMAT_AM_PM: 'h:mm a',
} as const;

export type TimeFormatTypes = keyof typeof TimeFormats;
