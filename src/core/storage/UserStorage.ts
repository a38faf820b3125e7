import { Storage } from './Storage';
import { StorageKeyEnum } from './StorageKeyEnum';

const { USER_LOCALE, USER_LOCALE_UNHEARD, USER_THEME, USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES } =
  StorageKeyEnum;

export const UserStorage = {
  ...Storage,
  getUserLanguage: () => Storage.getText(USER_LOCALE),
  setUserLanguage: (tag: string) => Storage.set(USER_LOCALE, tag),
  deleteUserLanguage: () => Storage.delete(USER_LOCALE),
  /** He has chosen it here, and the backend couldn't be told yet: his profile names another one. */
  getIsLanguageUnheard: () => Storage.getFlag(USER_LOCALE_UNHEARD) === true,
  setIsLanguageUnheard: (isUnheard: boolean) =>
    isUnheard ? Storage.set(USER_LOCALE_UNHEARD, true) : Storage.delete(USER_LOCALE_UNHEARD),
  getUserTheme: () => Storage.getText(USER_THEME),
  setUserTheme: (theme: string) => Storage.set(USER_THEME, theme),
  getUserShouldSeeOneSignalMessages: () =>
    Storage.getFlag(USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES) !== false,
  setUserShouldSeeOneSignalMessages: (shouldSee: boolean) =>
    Storage.set(USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES, shouldSee),
};
