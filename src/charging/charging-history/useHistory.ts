import { useState } from 'react';

import { useGetProfileSessionHistoryQuery } from '@/backend/session';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';

import { PeriodValues } from './PeriodValues';
import { useStartEndDateHistoryRange } from './useStartEndDateHistoryRange';

/** The driver's sessions of a period, page by page. */
export function useHistory() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { getStartAndEndDate } = useStartEndDateHistoryRange();
  const [{ period, startAndEndDate, page }, setQuestion] = useState(() =>
    ask(PeriodValues.Last30Days),
  );
  const { data, isLoading, isFetching, isError, refetch } = useGetProfileSessionHistoryQuery(
    { ...startAndEndDate, page },
    useIfSignedIn(),
  );

  function ask(chosen: PeriodValues) {
    return { period: chosen, startAndEndDate: getStartAndEndDate(chosen), page: 1 };
  }
  const turnTo = (next: number) => setQuestion((question) => ({ ...question, page: next }));

  return {
    items: data?.data ?? [],
    hasMore: page < Number(data?.lastPage),
    isLoading,
    isFetching,
    isError,
    period,
    startAndEndDate,
    choosePeriod: (chosen: PeriodValues) => setQuestion(ask(chosen)),
    readNextPage: () => turnTo(page + 1),
    /** The same pages again, of which one couldn't be read. */
    retry: () => void refetch(),
    /** Back to the newest sessions. */
    refresh() {
      if (page > 1) turnTo(1);
      else if (isAuthenticated) void refetch();
    },
  };
}
