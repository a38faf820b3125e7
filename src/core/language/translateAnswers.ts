import type { Dispatch } from '@reduxjs/toolkit';

import { afresh, api, CommonTag, queriesIn } from '../api';

/**
 * Asks anew for what the backend writes in the driver's language, once that has changed. An answer that is on
 * its way then was asked for in the old one.
 */
export const translateAnswers =
  (changedAt: number) => async (dispatch: Dispatch, getState: () => unknown) => {
    const run = dispatch as (thunk: unknown) => any;
    const running: Promise<unknown>[] = run(api.util.getRunningQueriesThunk());
    dispatch(api.util.invalidateTags([CommonTag.Translated]));
    await Promise.allSettled(running);

    for (const entry of api.util.selectInvalidatedBy(getState() as never, [CommonTag.Translated])) {
      const { startedTimeStamp = changedAt } = queriesIn(getState())[entry.queryCacheKey] ?? {};
      if (startedTimeStamp > changedAt) continue;
      // The domains' operations are unknown to the type of the bare cache.
      const { initiate } = api.endpoints[entry.endpointName as never] as any;
      run(initiate(entry.originalArgs, afresh));
    }
  };
