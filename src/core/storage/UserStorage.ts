import { Storage } from './Storage';
import { StorageKeyEnum } from './StorageKeyEnum';

const { USER_LOCALE, USER_THEME, USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES } = StorageKeyEnum;

export const UserStorage = {
  ...Storage,
  getUserLanguage: () => Storage.getText(USER_LOCALE),
  setUserLanguage: (tag: string) => Storage.set(USER_LOCALE, tag),
  deleteUserLanguage: () => Storage.delete(USER_LOCALE),
  getUserTheme: () => Storage.getText(USER_THEME),
  setUserTheme: (theme: string) => Storage.set(USER_THEME, theme),
  getUserShouldSeeOneSignalMessages: () =>
    Storage.getFlag(USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES) !== false,
  setUserShouldSeeOneSignalMessages: (shouldSee: boolean) =>
    Storage.set(USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES, shouldSee),
};
