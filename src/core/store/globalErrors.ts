import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '.';

interface GlobalErrors {
  /** The backend refused the stored login, and the app has signed the user out. */
  userUnAuth?: true;
}

export const setUserUnAuth = createAction('setUserUnAuth');
export const resetUserUnAuth = createAction('resetUserUnAuth');

export const globalErrorsReducer = createReducer<GlobalErrors>({}, (builder) =>
  builder.addCase(setUserUnAuth, () => ({ userUnAuth: true })).addCase(resetUserUnAuth, () => ({})),
);

export const selectErrorsState = (state: RootState) => state.globalErrors;
