/*
 * Moves the app between operator countries with thunks that dispatch to the slice and, where the
 * change is to last, write the storage. `applyOperatorSetup` dispatches those that follow from the
 * operator's answer, and components get them all bound through the hook.
 */
import { bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import type { OperatorSetupSchema } from '@/platform/backend-client';

import { api, CommonTag } from '../api';
import { useAppDispatch, type AppDispatch, type RootState } from '../store';
import { setBootstrapState } from './bootstrapSlice';
import {
  selectOperatorCountry,
  setHasSkippedSetup,
  setOperatorCountry,
} from './operatorSetupSlice';
import { OperatorStorage } from './OperatorStorage';

const IDLE = { isBootstrapping: false, isBootstrapped: false };

/** For what was read for another country. */
const readAnew = () => api.util.invalidateTags([CommonTag.NamesCountry, CommonTag.OfCountry]);

/** Each keeps the stored country and the one in force together. */
export const operatorSetupActions = {
  resetOperatorCountry: () => (dispatch: AppDispatch) => {
    OperatorStorage.setOperatorCountry(null);
    // Goes first, so that the store never pairs a missing country with a finished bootstrap.
    dispatch(setBootstrapState(IDLE));
    dispatch(setOperatorCountry(null));
  },

  /** The operator leaves the driver no choice. */
  skipOperatorSetup:
    ({ defaultCountry = null }: OperatorSetupSchema) =>
    (dispatch: AppDispatch, getState: () => RootState) => {
      // Has to be read before the dispatch below, which makes the two equal. When 'NL' stays 'NL',
      // nothing is read again.
      const isNew = selectOperatorCountry(getState()) !== defaultCountry;
      OperatorStorage.setOperatorCountry(defaultCountry);
      dispatch(setOperatorCountry(defaultCountry));
      OperatorStorage.setHasSkippedOperatorSetup(true);
      dispatch(setHasSkippedSetup(true));
      if (isNew) dispatch(readAnew());
    },

  selectOperatorCountry: (code: string) => (dispatch: AppDispatch) => {
    OperatorStorage.setHasSkippedOperatorSetup(false);
    dispatch(setHasSkippedSetup(false));
    OperatorStorage.setOperatorCountry(code);
    // Precedes the new country, which would otherwise appear for a moment with the old one's
    // finished bootstrap.
    dispatch(setBootstrapState({ isBootstrapping: true, isBootstrapped: false }));
    dispatch(setOperatorCountry(code));
    // Comes last, so that the reads it sets off find the new country in both the store and the
    // storage.
    dispatch(readAnew());
  },

  /** Back to the choice. Without a new one, the next start finds the old country. */
  reselectOperatorCountry: () => (dispatch: AppDispatch) => {
    dispatch(setBootstrapState(IDLE));
    dispatch(setOperatorCountry(null));
  },
};

export function useOperatorSetupActions() {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(operatorSetupActions, dispatch), [dispatch]);
}
