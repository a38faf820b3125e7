import { createAction, createReducer } from '@reduxjs/toolkit';

import type { RootState } from '../store';

/** How far the reads for the operator country in force have come. */
interface BootstrapState {
  isBootstrapping: boolean;
  /** All have succeeded. */
  isBootstrapped: boolean;
}

export const setBootstrapState = createAction<BootstrapState>('setBootstrapState');

export const bootstrapReducer = createReducer<BootstrapState>(
  { isBootstrapping: false, isBootstrapped: false },
  (builder) => builder.addCase(setBootstrapState, (_, { payload }) => payload),
);

export const selectBootstrapState = (state: RootState) => state.bootstrap;
