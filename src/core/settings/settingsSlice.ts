import { createAction } from '@reduxjs/toolkit';
import { Appearance } from 'react-native';

import { ThemeEnum } from '@/platform/backend-client';
import { DEFAULT_LANGUAGE } from '@/translations';

import { toServerLanguage } from '../language/parseAppLanguage';
import { UserStorage } from '../storage';
import type { RootState } from '../store';
import { createFieldReducer } from '../store/createFieldReducer';
import { THEME_SYSTEM_VARIANT, themeConfiguration } from '../theme/themeConfiguration';

export const setDefaultLanguage = createAction<string>('setDefaultLanguage');
export const setUserLanguage = createAction<string>('setUserLanguage');
export const setUserTheme = createAction<string>('setUserTheme');

const readInitialState = () => ({
  /** The operator's. */
  defaultLanguage: DEFAULT_LANGUAGE,
  /** In force, with the operator's suffix if it has one. */
  userLanguage: UserStorage.getUserLanguage() || DEFAULT_LANGUAGE,
  /** As chosen: "LIGHT", "DARK" or "SYSTEM". */
  userTheme: (UserStorage.getUserTheme() ?? themeConfiguration.theme) || THEME_SYSTEM_VARIANT,
});

export const settingsReducer = createFieldReducer(readInitialState, {
  defaultLanguage: setDefaultLanguage,
  userLanguage: setUserLanguage,
  userTheme: setUserTheme,
});

export const selectDefaultLanguage = (state: RootState) => state.settings.defaultLanguage;

/** The language in force without the operator's suffix. */
export const selectUserLanguage = (state: RootState) =>
  toServerLanguage(state.settings.userLanguage);

/** As chosen, also to follow the phone. */
export const selectChosenTheme = (state: RootState) => state.settings.userTheme;

/** The theme in force. */
export function selectUserTheme({ settings }: RootState) {
  if (settings.userTheme !== THEME_SYSTEM_VARIANT) return settings.userTheme;
  return Appearance.getColorScheme() === 'light' ? ThemeEnum.LIGHT : ThemeEnum.DARK;
}
