/*
 * Edits a telephone number that is one value in the form but two controls on the screen.
 * splitCountry takes the value apart for the dropdown and the input, and joinCountry puts each
 * change together again. No part is kept in a state of its own, so the two controls can't disagree
 * with the form.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { Countries } from '@/shared/countries/Countries';
import { Dropdown } from '@/shared/Dropdown';
import type { OwnControlProps } from '@/shared/forms/DescribedControl';
import { DetailsFormTestID } from '@/shared/forms/DetailsFormTestID';
import { useField } from '@/shared/forms/useSchemaForm';

import { CountryFlag } from '../select-operator-country/CountryFlag';
import { joinCountry, splitCountry } from './joinCountry';
import { extractPhoneCodeFromCountry, formatPhone, readPhone } from './phoneNumbers';

/** A telephone number: the code of a country, and the rest. */
export const PhoneField = ({ control, name, label, disabled, ref }: OwnControlProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { field, fieldState } = useField(control, name);
  const [country, number] = splitCountry(field.value);
  // Goes through all countries, so it is done once for each mounted field and not at every key
  // press.
  const codes = useMemo(() => listCodes(), []);

  const type = (text: string) => {
    // The text is read with the present country in mind, but the result can name another one, and
    // then the dropdown follows.
    const [newCountry, newNumber] = splitCountry(readPhone(text, country));
    // The format is that of the new country; the number from before the change is passed along for
    // comparison.
    field.onChange(joinCountry(newCountry, formatPhone(newNumber, number, newCountry)));
  };
  // Choosing a code hands joinCountry the country alone, so the number typed before is not carried
  // over. The outer ref marks the whole row, field.ref only the input.
  return (
    <View ref={ref} style={styles.row}>
      <Dropdown
        label={t('profile:label.phone_code')}
        placeholder={t('profile:label.phone_code')}
        value={country}
        items={codes}
        searchable
        searchPlaceholder={t('profile:label.phone_code_search')}
        onChangeValue={(chosen) => field.onChange(joinCountry(chosen))}
        disabled={disabled}
        testID={DetailsFormTestID.PhoneCode}
        style={styles.code}
      />
      <Input
        formControlRef={field.ref}
        label={label}
        value={number}
        onChangeText={type}
        onBlur={field.onBlur}
        keyboardType="phone-pad"
        autoComplete="tel"
        disabled={disabled}
        error={fieldState.invalid}
        errorMessage={fieldState.error?.message}
        testID={DetailsFormTestID.Phone}
        style={styles.number}
      />
    </View>
  );
};

const listCodes = () =>
  Object.keys(Countries).flatMap((country) => {
    const label = extractPhoneCodeFromCountry(country);
    const flag = Countries[country]?.flag;
    // A country without a code or a flag gives an empty array, which flatMap drops. The value is
    // the country and not its code, because countries can share one, as the United States and
    // Canada share +1.
    return label && flag
      ? [{ value: country, label, icon: <CountryFlag countryFlag={flag} /> }]
      : [];
  });

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // The open list of codes lies over the controls below, which have 1 when closed.
    row: { flexDirection: 'row', gap: theme.spacingXS, zIndex: 2 },
    code: { flex: 2 },
    number: { flex: 3 },
  }),
);
