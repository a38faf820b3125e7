import type { CountryCode } from 'libphonenumber-js/max';

import { joinCountry, splitCountry } from './joinCountry';

let library: typeof import('libphonenumber-js/max');

/** All countries' numbers are a large table. What stands below waits for it. */
export async function loadPhoneNumbers() {
  library = await import('libphonenumber-js/max');
  return true;
}

/** "+31"; nothing for a country without telephones of its own. */
export const extractPhoneCodeFromCountry = (country: string) =>
  library.isSupportedCountry(country) ? `+${library.getCountryCallingCode(country)}` : '';

const parse = (phone: string, country = '') =>
  library.parsePhoneNumberFromString(phone, (country || undefined) as CountryCode | undefined);

/**
 * A form holds a number as "NL:612345678", behind the country of its code. One without a code is taken for a
 * number of the country at hand.
 */
export function readPhone(text: string, country: string) {
  // A copied number brings along what stood before its "+": a blank, a bracket, "tel:". Many write "00" for it.
  const phone = text.replace(/^\D*([+＋]|00(?=[1-9]))/, '+');
  const number = phone.startsWith('+') ? parse(phone) : undefined;
  return number?.country
    ? joinCountry(number.country, number.nationalNumber)
    : joinCountry(country, phone);
}

/** The number with its code, as it is stored. */
export function writePhone(typed: string) {
  const [country, phone] = splitCountry(typed);
  return parse(phone, country)?.number ?? phone;
}

export const isPhoneNumber = (stored: string) => !stored || library.isValidPhoneNumber(stored);

/** Only what is added at the end is formatted: the formatter would put a deleted bracket back. */
export const formatPhone = (phone: string, previous: string, country: string) =>
  phone.startsWith(previous) ? new library.AsYouType(country as CountryCode).input(phone) : phone;
