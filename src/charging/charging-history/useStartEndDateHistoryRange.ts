import { getDateBefore, useDateTimeFormat } from '@/shared';

import { PeriodValues } from './PeriodValues';

const days: Partial<Record<PeriodValues, number>> = {
  [PeriodValues.Last30Days]: 30,
  [PeriodValues.Last60Days]: 60,
};

/** As the backend wants them. All sessions lie between no dates. */
export interface DateRange {
  start_date?: string;
  end_date?: string;
}

export function useStartEndDateHistoryRange() {
  const { formatServerDateTime } = useDateTimeFormat();

  const getStartAndEndDate = (period: PeriodValues): DateRange => {
    const length = days[period];
    if (!length) return {};
    return {
      start_date: formatServerDateTime(getDateBefore(length)),
      end_date: formatServerDateTime(new Date()),
    };
  };
  return { getStartAndEndDate };
}
