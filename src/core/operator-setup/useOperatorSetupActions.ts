/*
 * Binds the operator setup actions to the store's dispatch, memoised so that they stay the same
 * functions between renders.
 */
import { bindActionCreators } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { useAppDispatch } from '../store';
import { operatorSetupActions } from './operatorSetupActions';

export function useOperatorSetupActions() {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(operatorSetupActions, dispatch), [dispatch]);
}
