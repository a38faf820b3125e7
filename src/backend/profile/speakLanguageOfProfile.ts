import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { AppSettingsService } from '@/core/language/AppSettingsService';
import { noteLanguage } from '@/core/language/noteLanguage';
import { toServerLanguage } from '@/core/language/parseAppLanguage';
import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import type { RootState } from '@/core/store';

type Store = Pick<BaseQueryApi, 'dispatch' | 'getState'>;

/**
 * Puts the language that the user chose anywhere in force here. One that the operator doesn't offer
 * would be replaced with the next settings, then come back with the next profile, and so on.
 */
export async function speakLanguageOfProfile(tag: string, isNoted: boolean, cache: Store) {
  const settings = await readGlobalSettings(cache);
  if (!settings) return;
  const { enabledLanguages, defaultLanguage, customLocaleCode } = settings.translations;
  const locale = toServerLanguage(tag);
  if (![...enabledLanguages, toServerLanguage(defaultLanguage)].includes(locale)) return;

  // The profile doesn't wait until the backend has noted it.
  if (!isNoted) noteLanguage(locale).catch(() => {});
  await AppSettingsService.changeUserLanguage(tag, false, customLocaleCode, cache.dispatch);
}

/** The settings of the operator country in force, waited for while they are on their way. */
export async function readGlobalSettings({ dispatch, getState }: Store) {
  const state = getState() as RootState;
  const { getSettings } = SettingsEndpoints.endpoints;
  const country = selectOperatorCountry(state) ?? undefined;

  const { data, isError } = getSettings.select(country)(state);
  if (data || isError) return data;
  return (await dispatch(getSettings.initiate(country, { subscribe: false }))).data;
}
