import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { mobileSDK } from '@/core/backend-client';
import { AppSettingsService } from '@/core/language/AppSettingsService';
import { toServerLanguage } from '@/core/language/parseAppLanguage';

import { readGlobalSettings } from './readGlobalSettings';

/**
 * Puts the language that the user chose anywhere in force here. One that the operator doesn't offer
 * would be replaced with the next settings, then come back with the next profile, and so on.
 */
export async function speakLanguageOfProfile(tag: string, cache: BaseQueryApi) {
  const settings = await readGlobalSettings(cache);
  if (!settings) return;
  const { enabledLanguages, defaultLanguage, customLocaleCode } = settings.translations;
  const locale = toServerLanguage(tag);
  if (![...enabledLanguages, toServerLanguage(defaultLanguage)].includes(locale)) return;

  // The profile doesn't wait until the backend has noted it.
  mobileSDK
    .profile()
    .updateProfile({ locale })
    .catch(() => {});
  await AppSettingsService.changeUserLanguage(tag, false, customLocaleCode, cache.dispatch);
}
