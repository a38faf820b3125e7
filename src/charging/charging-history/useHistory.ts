import { useState } from 'react';

import {
  SessionApiTag,
  SessionEndpoints,
  useGetProfileSessionHistoryQuery,
} from '@/backend/session';
import { api, readMissed } from '@/core/api';
import { useOnReturn } from '@/core/app-state/useAppState';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getDateBefore } from '@/shared/dates/dates';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

const { getProfileSessionStats } = SessionEndpoints.endpoints;

/** The periods that the history can show. */
export const PeriodValues = {
  Last30Days: 'last30s',
  Last60Days: 'last60',
  All: 'all',
} as const;
export type PeriodValues = (typeof PeriodValues)[keyof typeof PeriodValues];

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
      // Where the server is, it can be tomorrow already: the charge that has just ended counts.
      end_date: formatServerDateTime(getDateBefore(-1)),
    };
  };
  return { getStartAndEndDate };
}

/** The driver's sessions of a period, page by page. */
export function useHistory() {
  const dispatch = useAppDispatch();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { getStartAndEndDate } = useStartEndDateHistoryRange();
  const [{ period, startAndEndDate, page, day }, setQuestion] = useState(() =>
    ask(PeriodValues.Last30Days),
  );
  const { data, isLoading, isFetching, isError, refetch } = useGetProfileSessionHistoryQuery(
    { ...startAndEndDate, page },
    useIfSignedIn(),
  );

  function ask(chosen: PeriodValues) {
    const day = new Date().toDateString();
    return { period: chosen, startAndEndDate: getStartAndEndDate(chosen), page: 1, day };
  }
  const turnTo = (next: number) => setQuestion((question) => ({ ...question, page: next }));

  const refresh = () => {
    const question = ask(period);
    dispatch(api.util.invalidateTags([SessionApiTag.GetProfileSessionStats]));
    if (page > 1 || question.startAndEndDate.end_date !== startAndEndDate.end_date) {
      setQuestion(question);
    } else if (isAuthenticated) void refetch();
  };
  // The app stays open for days: a period ends today, not when it was chosen. What is shown stays until then.
  useOnReturn(async () => {
    const question = ask(period);
    if (!isAuthenticated || question.day === day) return;
    await dispatch(getProfileSessionStats.initiate(question.startAndEndDate, { subscribe: false }));
    setQuestion((now) => (now.period === period ? question : now));
  });

  return {
    items: data?.data ?? [],
    hasMore: page < Number(data?.lastPage),
    isLoading,
    isFetching,
    isError,
    /** A further page is missing: what is shown stays. */
    isCutOff: isError && page > 1,
    period,
    startAndEndDate,
    choosePeriod: (chosen: PeriodValues) => setQuestion(ask(chosen)),
    readNextPage: () => turnTo(page + 1),
    readAgain: () => void (isAuthenticated && refetch()),
    /** What may be new, without a word if nobody can tell. */
    catchUp: () => dispatch(readMissed([SessionApiTag.GetProfileSessionHistory])),
    /** Back to the newest sessions. */
    refresh,
  };
}
