/*
 * Gives a screen one callback that sets the chosen theme in the store first and then hands it to
 * the user storage.
 */
import { useCallback } from 'react';

import { setUserTheme } from '../settings/settingsSlice';
import { UserStorage } from '../storage';
import { useAppDispatch } from '../store';

export function useThemeChange() {
  const dispatch = useAppDispatch();
  const handleThemeChange = useCallback(
    (theme: string) => {
      dispatch(setUserTheme(theme));
      UserStorage.setUserTheme(theme);
    },
    [dispatch],
  );
  return { handleThemeChange };
}
