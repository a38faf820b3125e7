import { useCallback } from 'react';

import { useSettings } from '@/core/settings/useSettings';
import { useLocalizationSettings } from '@/shared/settings/useLocalizationSettings';

import { DateFormats } from './DateFormats';
import {
  parseDate,
  parseTime,
  parseTimeGranularity,
  type DateValue,
  type TimeValue,
} from './dates';
import { TimeFormats } from './TimeFormats';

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

  const formatDate = useCallback((date: DateValue) => parseDate(date, datePattern), [datePattern]);
  /** With minutes, the end of a period of that length which starts at the time. */
  const formatTime = useCallback(
    (time: TimeValue, minutes?: number | null) =>
      minutes ? parseTimeGranularity(time, minutes, timePattern) : parseTime(time, timePattern),
    [timePattern],
  );
  const formatDateTime = useCallback(
    (date: DateValue) => parseDate(date, dateTimePattern),
    [dateTimePattern],
  );
  /** For dates in questions to the backend. */
  const formatServerDateTime = useCallback(
    (date: DateValue) => parseDate(date, queryPattern),
    [queryPattern],
  );
  return { formatDate, formatTime, formatDateTime, formatServerDateTime };
}
