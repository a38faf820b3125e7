import type { Dispatch } from '@reduxjs/toolkit';

import type { GlobalSettingsSchema } from '@/platform/backend-client';
import { restart } from '@/platform/restart';
import {
  changeLanguage,
  DEFAULT_LANGUAGE,
  getTextDirection,
  TENANT_SLANG_SUFFIX,
} from '@/translations';

import { watchLogin } from '../authentication/ofLogin';
import { mobileSDK } from '../backend-client';
import { setUserLanguage } from '../settings/settingsSlice';
import { UserStorage } from '../storage';
import { languagesLabels } from './languagesLabels';
import { noteLanguage } from './noteLanguage';
import { parseAppLanguage, toServerLanguage } from './parseAppLanguage';
import { translateAnswers } from './translateAnswers';

const isRightToLeft = () => getTextDirection() === 'rtl';

type CustomLocaleCode = GlobalSettingsSchema['translations']['customLocaleCode'];

/** Decides which language the app speaks. */
export const AppSettingsService = {
  /** Puts a language in force everywhere. A change of the reading direction restarts the app. */
  async changeUserLanguage(
    tag: string,
    isAuthenticated: boolean,
    customLocaleCode: CustomLocaleCode,
    dispatch: Dispatch,
  ) {
    // Until the app has a language, its layout has the direction of the phone's.
    const wasRightToLeft = UserStorage.getUserLanguage()
      ? isRightToLeft()
      : restart.isRightToLeft();
    const hasOwnWording = customLocaleCode && tag in languagesLabels;
    const language = hasOwnWording ? `${tag}${TENANT_SLANG_SUFFIX}${customLocaleCode}` : tag;
    const locale = toServerLanguage(tag);
    const isOver = watchLogin();

    const isNew = locale !== toServerLanguage(UserStorage.getUserLanguage() ?? '');
    const changedAt = Date.now();
    mobileSDK.setLanguage(locale);
    UserStorage.setUserLanguage(language);
    await changeLanguage(language);
    dispatch(setUserLanguage(language));
    if (isNew) dispatch(translateAnswers(changedAt) as never);
    // Not after the backend knows: an app that is ended meanwhile would never turn its layout.
    restart.setRightToLeft(isRightToLeft());
    const isTurned = isRightToLeft() !== wasRightToLeft;
    const isToNote = isAuthenticated && !isOver();
    if (isToNote) UserStorage.setIsLanguageUnheard(true);
    try {
      if (isToNote) await noteLanguage(locale);
    } finally {
      if (isTurned) await restart.restart();
    }
  },

  /** The operator's default holds until the user has a language that the operator enables. */
  async changeSystemDefaultLanguage(
    defaultLanguage: string,
    enabledLanguages: string[],
    customLocaleCode: CustomLocaleCode,
    dispatch: Dispatch,
  ) {
    const stored = UserStorage.getUserLanguage();
    if (stored && enabledLanguages.includes(parseAppLanguage(stored).withoutDialect)) return;
    await AppSettingsService.changeUserLanguage(defaultLanguage, false, customLocaleCode, dispatch);
  },

  /** Names the operator's languages by the tags that the app offers. Without any it speaks its own. */
  toEnabledLanguageOptions(settings: GlobalSettingsSchema): GlobalSettingsSchema {
    const { enabledLanguages, ...translations } = settings.translations;
    const defaultLanguage = translations.defaultLanguage || DEFAULT_LANGUAGE;
    const options = Object.keys(languagesLabels).filter((tag) => enabledLanguages.includes(tag));
    return {
      ...settings,
      translations: AppSettingsService.mapLocale(
        { ...translations, defaultLanguage, enabledLanguages: options },
        defaultLanguage,
        ['defaultLanguage'],
      ),
    };
  },

  /** Replaces a short code such as "nb", which the record holds at the path, by the offered tag. */
  mapLocale<Item extends object>(record: Item, locale: string, path: string[]): Item {
    if (/^[a-z]{2}-[A-Z]{2}$/.test(locale) || locale.includes('demo')) return record;
    const tag = Object.keys(languagesLabels).find((offered) => offered.startsWith(locale));
    return tag ? withField(record, path, tag) : record;
  },
};

const withField = <Item extends object>(record: Item, path: string[], value: string): Item => {
  const [name = '', ...rest] = path;
  const field = record[name as keyof Item] as object;
  return { ...record, [name]: rest.length ? withField(field, rest, value) : value };
};
