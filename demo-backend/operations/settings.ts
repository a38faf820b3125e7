/*
 * Answers the app's requests for settings. What depends on the country comes through settingsOf,
 * what holds for everyone straight from world.data.settings, and the driver's own from
 * userSettingsOf. Country names are added in the caller's language while the answer is built, into
 * copies, so the stored settings keep no language.
 */
import { isAlive } from '../world/codes';
import type { World } from '../world/createWorld';
import { nameCountry } from '../world/inLanguage';
import { settingsOf } from '../world/settingsOf';
import type { Handlers } from './Handlers';
import { userSettingsOf } from './userSettingsOf';

/** The link that this device asked for, as long as it opens the app. */
const activeLoginLink = (world: World, deviceId?: string) => {
  // Only the last matching code counts: once that has expired, no earlier one is tried. The test
  // of deviceId keeps a caller without a device from matching codes that were issued without one.
  const code = world.codes.findLast(
    ({ purpose, deviceId: asker }) => purpose === 'login' && deviceId && asker === deviceId,
  );
  const email = code && world.data.accounts[code.account]?.profile.email;
  if (!code || !email || !isAlive(world, code)) return null;
  const { createdAt, lifetimeInMinutes } = code;
  return { email, createdAt: createdAt.toISOString(), lifetimeInMinutes };
};

export const settings: Handlers<'settings'> = {
  getSettingGlobal: ({ world, language }, country) => {
    const { countryList, ...others } = settingsOf(world, country).global;
    // Without a country list this stays undefined.
    const translated = countryList?.map((entry) => ({
      ...entry,
      label: nameCountry(entry.key, language),
    }));
    return { ...others, countryList: translated };
  },
  getSettingPayments: ({ world }, country) => settingsOf(world, country).payments,
  getSettingLoginAndSignup: ({ world, country, deviceId }) => ({
    ...settingsOf(world, country).loginAndSignup,
    activeLoginLink: activeLoginLink(world, deviceId),
  }),
  getSettingLocalization: ({ world }) => world.data.settings.localization,
  getSettingAutoCharge: ({ world }) => world.data.settings.autoCharge,
  getSettingOperator: ({ world, language }) => {
    const { countries, ...setup } = world.data.settings.operator;
    return {
      ...setup,
      countries: countries.map((code) => ({ code, name: nameCountry(code, language) })),
    };
  },
  getSettingUser: (caller) => ({ profileFields: userSettingsOf(caller) }),
};
