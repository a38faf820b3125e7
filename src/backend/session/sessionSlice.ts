import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { Coded, EvseErrorCodeEnum } from '@/platform/backend-client';

interface SessionState {
  /** What the charger reports about the running session. */
  activeSessionEvseErrorCode?: Coded<EvseErrorCodeEnum>;
}

export const setActiveSessionEvseErrorCode = createAction<
  SessionState['activeSessionEvseErrorCode']
>('setActiveSessionEvseErrorCode');

export const sessionReducer = createFieldReducer((): SessionState => ({}), {
  activeSessionEvseErrorCode: setActiveSessionEvseErrorCode,
});

export const selectActiveSessionEvseErrorCode = ({ session }: RootState) =>
  session.activeSessionEvseErrorCode;
