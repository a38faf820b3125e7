import { Platform } from 'react-native';

import { listAttributes } from '@/backend/profile/listAttributes';
import { isNeeded } from '@/backend/user-setup/userSetupRules';
import type { CountrySchema, ProfileAttribute, ProfileSchema } from '@/platform/backend-client';
import type { DescribedField, DescribedValues } from '@/shared/forms/DescribedControl';
import { DetailsFormTestID } from '@/shared/forms/DetailsFormTestID';
import { translateKey } from '@/translations';

import { joinCountry, splitCountry } from './joinCountry';
import { isPhoneNumber, readPhone, writePhone } from './phoneNumbers';

const findStates = (countries: CountrySchema[], country?: string) =>
  countries.find(({ key }) => key === country)?.states ?? [];

/** What the form begins with. Most drivers live in the country that they have chosen for the app. */
export function getStartValues(profile: ProfileSchema, operatorCountry: string): DescribedValues {
  const country = profile.country || operatorCountry;
  return {
    ...Object.fromEntries(listAttributes(profile).map((name) => [name, profile[name] ?? ''])),
    country,
    state: joinCountry(country, profile.state ?? ''),
    phone: readPhone(profile.phone ?? '', country),
  };
}

/** What the form asks for while it holds these values. */
export function describeDetails(
  profile: ProfileSchema,
  countries: CountrySchema[],
  { country = '', phone = '' }: DescribedValues,
): DescribedField[] {
  const choices: { [Name in ProfileAttribute]?: CountrySchema[] } = {
    country: countries,
    state: findStates(countries, country).map(({ key, label }) => ({
      key: joinCountry(country, key),
      label,
    })),
  };
  return listAttributes(profile)
    .filter((name) => choices[name]?.length !== 0)
    .map((name) => ({
      name,
      label: translateKey(`profile:label.${name}`),
      isRequired: isNeeded(profile.fields?.[name]),
      options: choices[name]?.map(({ key, label }) => ({ value: key, label })),
      searchable: true,
      autoComplete: autoComplete[name],
      testID: choices[name] ? DetailsFormTestID.SelectField : DetailsFormTestID.InputField,
      ...(name === 'country' && {
        // Without a country nobody can choose his state.
        isRequired: isNeeded(profile.fields?.country) || isNeeded(profile.fields?.state),
        follow: (chosen: string) => ({
          state: joinCountry(chosen),
          // Whoever returns to his country keeps the number that he has given meanwhile.
          ...(chosen !== profile.country &&
            chosen !== splitCountry(phone)[0] && { phone: joinCountry(chosen) }),
        }),
      }),
      ...(name === 'state' && {
        rule: (state) => state.transform((joined: string) => splitCountry(joined)[1]),
      }),
      ...(name === 'phone' && {
        rule: (number) =>
          number
            .transform(writePhone)
            .test('phone', () => translateKey('profile:errors.phone'), isPhoneNumber),
      }),
    }));
}

// Browsers have a word of their own.
const CITY = (
  Platform.OS === 'web' ? 'address-level2' : 'postal-address-locality'
) as 'postal-address-locality';

const autoComplete: { [Name in ProfileAttribute]?: DescribedField['autoComplete'] } = {
  firstName: 'given-name',
  middleName: 'additional-name',
  lastName: 'family-name',
  email: 'email',
  city: CITY,
  address: 'street-address',
  postalCode: 'postal-code',
};

/** The attributes as the backend holds them. Where a country has no states, nobody lives in one. */
export const toDetails = (
  profile: ProfileSchema,
  countries: CountrySchema[],
  values: DescribedValues,
): DescribedValues =>
  Object.fromEntries(
    listAttributes(profile).map((name) => {
      const isGone = name === 'state' && !findStates(countries, values.country).length;
      return [name, isGone ? '' : (values[name] ?? '')];
    }),
  );
