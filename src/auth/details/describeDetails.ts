import { Platform } from 'react-native';

import { isNeeded } from '@/backend/user-setup/userSetupRules';
import {
  ProfileFieldTypeEnum,
  type CountrySchema,
  type ProfileAttribute,
  type ProfileSchema,
} from '@/platform/backend-client';
import type { DescribedField, DescribedValues } from '@/shared/forms/DescribedControl';
import { DetailsFormTestID } from '@/shared/forms/DetailsFormTestID';
import { translateKey } from '@/translations';

import { isPhoneNumber, readPhone, writePhone } from './phoneNumbers';

/** The attributes that the operator asks for, in his order. */
function listAttributes({ fields }: ProfileSchema) {
  const { limitChargingWhenProfileIncomplete: _, ...attributes } = fields ?? {};
  return (Object.keys(attributes) as ProfileAttribute[]).filter(
    (name) => attributes[name] !== ProfileFieldTypeEnum.Disabled,
  );
}

const findStates = (countries: CountrySchema[], country?: string) =>
  countries.find(({ key }) => key === country)?.states ?? [];

/** What the form begins with. Most drivers live in the country that they have chosen for the app. */
export function getStartValues(profile: ProfileSchema, operatorCountry: string): DescribedValues {
  const country = profile.country || operatorCountry;
  return {
    ...Object.fromEntries(listAttributes(profile).map((name) => [name, profile[name] ?? ''])),
    country,
    ...readPhone(profile.phone ?? '', country),
  };
}

/** What the form asks for while it holds these values. */
export function describeDetails(
  profile: ProfileSchema,
  countries: CountrySchema[],
  values: DescribedValues,
): DescribedField[] {
  const choices: { [Name in ProfileAttribute]?: CountrySchema[] } = {
    country: countries,
    state: findStates(countries, values.country),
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
        follow: (country: string) => ({
          state: '',
          // Whoever returns to his country keeps the number that he has given meanwhile.
          ...(country !== profile.country &&
            country !== values.phoneCountry && { phoneCountry: country, phone: '' }),
        }),
      }),
      ...(name === 'phone' && {
        rule: (phone) =>
          phone.test(
            'phone',
            () => translateKey('profile:errors.phone'),
            (number) => isPhoneNumber(number, values.phoneCountry ?? ''),
          ),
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

/** The attributes as the backend holds them. */
export function toDetails(
  profile: ProfileSchema,
  countries: CountrySchema[],
  { phoneCountry = '', ...values }: DescribedValues,
): DescribedValues {
  const stored: DescribedValues = {
    ...values,
    phone: writePhone(values.phone ?? '', phoneCountry, profile.phone ?? ''),
    state: findStates(countries, values.country).length ? (values.state ?? '') : '',
  };
  return Object.fromEntries(listAttributes(profile).map((name) => [name, stored[name] ?? '']));
}
