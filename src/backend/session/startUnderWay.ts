import { createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';

import { SessionEndpoints } from './SessionEndpoints';
import type { SessionStart } from './startCharge';

const { matchFulfilled, matchPending, matchRejected } = SessionEndpoints.endpoints.startSession;

/** A start that has no answer yet, whichever button has sent it: the next one waits for it. */
interface StartUnderWay extends Pick<SessionStart, 'evseId' | 'smartCharging'> {
  requestId: string;
}

export const startUnderWayReducer = createReducer<StartUnderWay | null>(null, (builder) =>
  builder
    .addMatcher(matchPending, (_, { meta: { requestId, arg } }) => {
      const { evseId, smartCharging } = arg.originalArgs;
      return { requestId, evseId, smartCharging };
    })
    .addMatcher(isAnyOf(matchFulfilled, matchRejected), (start, { meta }) =>
      start?.requestId === meta.requestId ? null : start,
    ),
);

export const selectStartUnderWay = ({ startUnderWay }: RootState) => startUnderWay;
