/*
 * Holds the country in force and whether the operator chose it. The state starts from what is
 * stored; the actions here change the state alone, so whoever dispatches them has to write the
 * storage too, as `operatorSetupActions` does.
 */
import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '../store';
import { createFieldReducer } from '../store/createFieldReducer';
import { OperatorStorage } from './OperatorStorage';

export const setHasSkippedSetup = createAction<boolean>('setHasSkippedSetup');
export const setOperatorCountry = createAction<string | null>('setOperatorCountry');

const readInitialState = () => ({
  /** The country in force is the operator's choice, not the driver's. */
  hasSkippedSetup: OperatorStorage.getHasSkippedOperatorSetup(),
  operatorCountry: OperatorStorage.getOperatorCountry(),
});

export const operatorSetupReducer = createFieldReducer(readInitialState, {
  hasSkippedSetup: setHasSkippedSetup,
  operatorCountry: setOperatorCountry,
});

export const selectHasSkippedSetup = (state: RootState) => state.operatorSetup.hasSkippedSetup;
export const selectOperatorCountry = (state: RootState) => state.operatorSetup.operatorCountry;
