import type { CountrySettings } from '../seeds/countries';
import type { World } from './createWorld';
import { overlay } from './overlay';

/** The common settings with the country's own laid over them; without a country the default one's. */
export const settingsOf = ({ data }: World, country?: string | null) => {
  const { settings, countries } = data;
  const code = country || settings.operator.defaultCountry;
  const own: CountrySettings = Object.hasOwn(countries, code) ? countries[code]! : {};
  const { global, payments, loginAndSignup, user } = settings;
  return overlay({ global, payments, loginAndSignup, user }, own);
};
