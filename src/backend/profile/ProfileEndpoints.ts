import { api, toCacheResult } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import { AppSettingsService } from '@/core/language/AppSettingsService';
import type { RootState } from '@/core/store';
import type { ProfileSchema } from '@/platform/backend-client';
import { DEFAULT_LANGUAGE } from '@/translations';

import { readGlobalSettings } from './readGlobalSettings';
import { speakLanguageOfProfile } from './speakLanguageOfProfile';

export const ProfileApiTag = { Profile: 'Profile' } as const;

export const ProfileEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ProfileApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Also puts the language of the profile in force. */
      getProfile: build.query<ProfileSchema, void>({
        queryFn: (_, cache) =>
          toCacheResult(async () => {
            const [answer, { profileFields }] = await Promise.all([
              mobileSDK.profile().getProfile(),
              mobileSDK.settings().getSettingUser(),
            ]);
            const locale = answer.locale || DEFAULT_LANGUAGE;
            const profile = AppSettingsService.mapLocale({ ...answer, locale }, locale, ['locale']);
            if (!profile.isAdHoc) await speakLanguageOfProfile(profile.locale, cache);
            return { ...profile, ...profileFields };
          }),
        providesTags: [ProfileApiTag.Profile],
      }),
      updateLanguage: build.mutation<true, string>({
        queryFn: (tag, cache) =>
          toCacheResult(async () => {
            const settings = await readGlobalSettings(cache);
            await AppSettingsService.changeUserLanguage(
              tag,
              selectIsAuthenticated(cache.getState() as RootState),
              settings?.translations.customLocaleCode,
              cache.dispatch,
            );
            return true as const;
          }),
        invalidatesTags: ['GetInvoiceDetails'],
      }),
    }),
  });

export const { useGetProfileQuery, useLazyGetProfileQuery, useUpdateLanguageMutation } =
  ProfileEndpoints;
