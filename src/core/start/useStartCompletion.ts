import { useEffect, useLayoutEffect, useReducer } from 'react';

import { ThemeEnum } from '@/platform/backend-client';

import { selectBootstrapState, setBootstrapState } from '../operator-setup/bootstrapSlice';
import { selectHasSkippedSetup, selectOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { UserStorage } from '../storage';
import { useAppDispatch, useAppSelector } from '../store';
import { useThemeChange } from '../theme/useThemeChange';
import { startReads, type selectStartProgress } from './startReads';

/** Puts in force what the start has read. True once the app can open. */
export function useStartCompletion({
  isBootstrapping,
  hasError,
}: ReturnType<typeof selectStartProgress>) {
  const dispatch = useAppDispatch();
  const { handleThemeChange } = useThemeChange();
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const hasSkippedSetup = useAppSelector(selectHasSkippedSetup);
  const isCountryNew = useAppSelector(selectBootstrapState).isBootstrapping;
  const [isBootstrapped, setIsBootstrapped] = useReducer(
    (_: boolean, next: boolean) => next,
    false,
  );

  // Both before the next picture: the app opens in its theme, and a frame earlier.
  useLayoutEffect(() => {
    if (hasSkippedSetup || operatorCountry === null) return;
    dispatch(setBootstrapState({ isBootstrapping: true, isBootstrapped: false }));
  }, [dispatch, hasSkippedSetup, operatorCountry]);

  const theme = useAppSelector(startReads.settings.selectData)?.theme;
  const isSettled = !isBootstrapping && !hasError;
  useLayoutEffect(() => {
    if (!isSettled) return;
    if (theme && shouldChangeAppTheme(theme)) handleThemeChange(theme);
    setIsBootstrapped(true);
    if (operatorCountry) {
      dispatch(setBootstrapState({ isBootstrapping: false, isBootstrapped: true }));
    }
  }, [dispatch, handleThemeChange, isSettled, operatorCountry, theme]);

  // The country choice would wait for ever: the start begins anew, with its error view.
  useEffect(() => {
    if (hasError && isCountryNew) setIsBootstrapped(false);
  }, [hasError, isCountryNew]);

  return isBootstrapped;
}

/** Whether the operator imposes another theme than the one that the driver has. */
const shouldChangeAppTheme = (theme: string) =>
  theme !== ThemeEnum.USERSELECTED && theme !== UserStorage.getUserTheme();
