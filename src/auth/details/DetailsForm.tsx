/*
 * Fits the general DescribedForm to a driver's details. It hands over functions that close over
 * the profile and the countries: one describes the form for its current values, the other turns
 * these into what is stored. The start values also take the operator's country, or an empty string
 * where none is known.
 */
import { useTranslation } from 'react-i18next';

import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import type { CountrySchema, ProfileSchema } from '@/platform/backend-client';
import { DescribedForm, type DescribedFormProps } from '@/shared/forms/DescribedForm';

import { describeDetails, getStartValues, toDetails } from './describeDetails';
import { PhoneField } from './PhoneField';

interface DetailsFormProps extends DescribedFormProps {
  profileData: ProfileSchema;
  countries: CountrySchema[];
}

/**
 * Stands outside the component so that every render passes the same object.
 */
const ownControls = { phone: PhoneField };

/** Asks for what the operator wants to know of a driver. */
export const DetailsForm = ({ profileData, countries, ...rest }: DetailsFormProps) => {
  const { t } = useTranslation();
  return (
    <DescribedForm
      {...rest}
      describe={(values) => describeDetails(profileData, countries, values)}
      startValues={getStartValues(profileData, OperatorStorage.getOperatorCountry() ?? '')}
      stored={profileData}
      toStored={(values) => toDetails(profileData, countries, values)}
      placeholder={t('profile:label.select_option')}
      ownControls={ownControls}
    />
  );
};
