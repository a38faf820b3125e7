/*
 * Reads the backend's settings through queries on the shared api and exports their hooks.
 * `getSettings` does more than fetch: it also adjusts the app's language. A change of country
 * reaches the queries in two ways: the global settings take the country as their argument, while
 * the login and sign-up settings are read again through `CommonTag.OfCountry`.
 */
import type {
  AutoChargeSettingSchema,
  CurrenciesResultSchema,
  GlobalSettingsSchema,
  LocalizationSettingsSchema,
  LoginAndSignupSettingSchema,
  PriceFieldsFormattersSchema,
} from '@/platform/backend-client';

import { api, CommonTag, toCacheResult } from '../api';
import { mobileSDK } from '../backend-client';
import { AppSettingsService } from '../language/AppSettingsService';
import { OperatorStorage } from '../operator-setup/OperatorStorage';
import { setDefaultLanguage } from './settingsSlice';

export const SettingsApiTag = {
  Global: 'Global',
  Billing: 'Billing',
  Currency: 'Currency',
  LoginAndSignup: 'LoginAndSignup',
  PriceFieldsFormatter: 'PriceFieldsFormatter',
  Localization: 'Localization',
  AutoCharge: 'AutoCharge',
} as const;

/** The operator country in force; nothing before one is chosen. */
type Country = string | void;

export const SettingsEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SettingsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Also puts the operator's default language in force where its languages leave no other. */
      getSettings: build.query<GlobalSettingsSchema, Country>({
        // The country is the cache key, so each one has an entry of its own, and so has the read
        // without a country.
        queryFn: (country, { dispatch }) =>
          toCacheResult(async () => {
            // The language options are converted before anything uses them, and the cache holds
            // the converted settings, not the raw answer.
            const settings = AppSettingsService.toEnabledLanguageOptions(
              await mobileSDK.settings().getSettingGlobal(country || undefined),
            );
            const { defaultLanguage, enabledLanguages, customLocaleCode } = settings.translations;
            // Set between countries too; only the language change below is held back then.
            dispatch(setDefaultLanguage(defaultLanguage));
            // He is choosing another country. A restart for another reading direction would take
            // him back to the old one.
            const isBetweenCountries = !country && OperatorStorage.getOperatorCountry() !== null;
            // With 'NL' stored and no country passed, as after `reselectOperatorCountry`, the
            // language stays as it is. On a first start with no country stored or built in, it is
            // changed although no country is passed.
            if (!isBetweenCountries) {
              // Awaited, so that the query is fulfilled only once the language change is through,
              // and a failure there fails the read as well.
              await AppSettingsService.changeSystemDefaultLanguage(
                defaultLanguage,
                enabledLanguages,
                customLocaleCode,
                dispatch,
              );
            }
            return settings;
          }),
        // Countries have their names in the driver's language.
        providesTags: [SettingsApiTag.Global, CommonTag.Public, CommonTag.Translated],
      }),

      getLoginAndSignupSettings: build.query<LoginAndSignupSettingSchema, void>({
        // Takes no argument, so all countries share one cache entry. Without the `OfCountry` tag
        // the old country's answer would stay after a change.
        queryFn: () => toCacheResult(() => mobileSDK.settings().getSettingLoginAndSignup()),
        providesTags: [SettingsApiTag.LoginAndSignup, CommonTag.Public, CommonTag.OfCountry],
      }),

      getCurrency: build.query<CurrenciesResultSchema, void>({
        // Has no common tag: a change of country doesn't have it read again.
        queryFn: () => toCacheResult(() => mobileSDK.cache().getCurrencies()),
        providesTags: [SettingsApiTag.Currency],
      }),

      getLocalization: build.query<LocalizationSettingsSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.settings().getSettingLocalization()),
        providesTags: [SettingsApiTag.Localization, CommonTag.Public],
      }),

      getPriceFieldsFormatter: build.query<PriceFieldsFormattersSchema, void>({
        // Takes the formatters out of the answer's `data`, so that users of the query needn't
        // unwrap them.
        queryFn: () =>
          toCacheResult(async () => (await mobileSDK.bootstrap().getPriceFieldsFormatter()).data),
        providesTags: [SettingsApiTag.PriceFieldsFormatter],
      }),

      getAutoChargeSettings: build.query<AutoChargeSettingSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.settings().getSettingAutoCharge()),
        providesTags: [SettingsApiTag.AutoCharge],
      }),
    }),
  });

export const {
  useGetAutoChargeSettingsQuery,
  useGetCurrencyQuery,
  useGetLocalizationQuery,
  useGetLoginAndSignupSettingsQuery,
  useGetPriceFieldsFormatterQuery,
  useGetSettingsQuery,
  useLazyGetSettingsQuery,
} = SettingsEndpoints;
