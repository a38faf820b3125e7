/*
 * Keeps one flag in the store: whether the phone counts as offline. It starts as online, and
 * watchConnection dispatches the two actions once the connection has settled.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '../store';

export const online = createAction('online');
export const offline = createAction('offline');

export const initialState = { isOffline: false };

export const offlineStateReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(online, () => ({ isOffline: false }))
    .addCase(offline, () => ({ isOffline: true })),
);

export const selectIsOffline = (state: RootState) => state.offline.isOffline;
