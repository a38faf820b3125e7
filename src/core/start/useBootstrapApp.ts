import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';

import { useAppDispatch, useAppSelector } from '../store';
import { revalidateStart, selectStartProgress } from './startProgress';
import { usePostSignUpCheck } from './usePostSignUpCheck';
import { useStartCompletion } from './useStartCompletion';

/** Whether the first screens have what they need. */
export function useBootstrapApp() {
  const dispatch = useAppDispatch();
  const progress = useAppSelector(selectStartProgress, shallowEqual);
  const revalidate = useCallback(() => dispatch(revalidateStart()), [dispatch]);

  usePostSignUpCheck();
  const isBootstrapped = useStartCompletion(progress);
  return { ...progress, isBootstrapped, revalidate };
}
