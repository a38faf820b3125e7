import type { CountryCode } from 'libphonenumber-js/max';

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
 * What the form shows of a number: the country of its code, and the rest. One without a code is taken for
 * a number of the country at hand.
 */
export function readPhone(text: string, country: string) {
  // A copied number brings along what stood before its "+": a blank, a bracket, "tel:". Many write "00" for it.
  const phone = text.replace(/^\D*([+＋]|00(?=[1-9]))/, '+');
  const number = phone.startsWith('+') ? parse(phone) : undefined;
  return number?.country
    ? { phoneCountry: number.country as string, phone: number.nationalNumber as string }
    : { phoneCountry: country, phone };
}

export const isPhoneNumber = (phone: string, country: string) =>
  !phone || library.isValidPhoneNumber(phone, country as CountryCode);

/** The number with its code. Where it is the stored one, its text stays, blanks included. */
export function writePhone(phone: string, country: string, stored = '') {
  const number = parse(phone, country)?.number;
  const isStored = stored.startsWith('+') && parse(stored)?.number === number;
  return isStored ? stored : (number ?? phone);
}

/** Only what is added at the end is formatted: the formatter would put a deleted bracket back. */
export const formatPhone = (phone: string, previous: string, country: string) =>
  phone.startsWith(previous) ? new library.AsYouType(country as CountryCode).input(phone) : phone;
