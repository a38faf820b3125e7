import { translateKey } from '@/translations';

/** Why a phone number can't be right; undefined for one that can, or none at all. */
export async function findPhoneFault(phone: string | null | undefined) {
  if (!phone) return undefined;
  // All countries' numbers are a large table, which only a typed number needs.
  const [{ getExampleNumber, isValidPhoneNumber, parsePhoneNumberFromString }, examples] =
    await Promise.all([
      import('libphonenumber-js/max'),
      import('libphonenumber-js/mobile/examples'),
    ]);
  if (isValidPhoneNumber(phone)) return undefined;

  const country = parsePhoneNumberFromString(phone)?.country;
  const example = country && getExampleNumber(country, examples.default);
  return translateKey('message:validation_error.phone', {
    format: example?.formatInternational() ?? '...?',
  });
}
