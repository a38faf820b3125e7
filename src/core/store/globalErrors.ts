import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '.';

interface GlobalErrors {
  /** The backend refused the stored login, and the app has signed the user out. Its words, if it had any. */
  userUnAuth?: { message?: string };
}

export const setUserUnAuth = createAction<NonNullable<GlobalErrors['userUnAuth']>>('setUserUnAuth');
export const resetUserUnAuth = createAction('resetUserUnAuth');

export const globalErrorsReducer = createReducer<GlobalErrors>({}, (builder) =>
  builder
    .addCase(setUserUnAuth, (_, { payload }) => ({ userUnAuth: payload }))
    .addCase(resetUserUnAuth, () => ({})),
);

export const selectErrorsState = (state: RootState) => state.globalErrors;
