/*
 * Loads what the details form needs, draws it and saves its result. The profile and the phone
 * numbers are two queries, and DescribedFormFrame gets both, while the form itself waits until
 * both have data. The frame and the form share one scroll view ref. What useSaving returns goes
 * straight into the form as props.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { useGetProfileQuery, useUpdateProfileMutation } from '@/backend/profile';
import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { api, toCacheResult } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import {
  ProfileFieldTypeEnum,
  type ProfileAttribute,
  type ProfileSchema,
} from '@/platform/backend-client';
import { DescribedFormFrame } from '@/shared/forms/DescribedFormFrame';
import { useSaving } from '@/shared/forms/useSaving';

import { NextStepPostSignUpButton } from '../post-sign-up/NextStepPostSignUpButton';
import { useNextStepPostSignUpFlow } from '../post-sign-up/useNextStepPostSignUpFlow';
import { DetailsForm } from './DetailsForm';
import { loadPhoneNumbers } from './phoneNumbers';

/** A read like the others: in a browser it can take time, or fail. */
const { useLoadPhoneNumbersQuery } = api.injectEndpoints({
  endpoints: (build) => ({
    loadPhoneNumbers: build.query<boolean, void>({
      // The cache keeps only a boolean; the form is drawn once it is true.
      queryFn: () => toCacheResult(loadPhoneNumbers),
    }),
  }),
});

interface DetailsFormContainerProps {
  /**
   * Where this is given, the button for the next step of the set-up isn't drawn.
   */
  onSuccess?: () => void;
  /** What the driver must give here, also where the operator doesn't ask everybody for it. */
  demanded?: ProfileAttribute[];
}

/** The driver's details. Once they are saved, it goes on where the caller wants, or back. */
export const DetailsFormContainer = ({ onSuccess, demanded = [] }: DetailsFormContainerProps) => {
  const scrollViewRef = useRef<ScrollView>(null);
  const { goBack } = useAppNavigation();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  const { countryList } = useSettings();
  const query = useGetProfileQuery(undefined, useIfSignedIn());
  const numbers = useLoadPhoneNumbersQuery();
  // The caller's onSuccess wins even during the set-up. Without it, a driver who is setting up
  // goes to the next step and others go back.
  const saving = useSaving(
    useUpdateProfileMutation(),
    onSuccess ?? (isSettingUp ? nextStepPostSignUpFlow : goBack),
  );

  // A skipped query has no currentData, so no profile is shown then.
  return (
    <DescribedFormFrame queries={[query, numbers]} scrollViewRef={scrollViewRef}>
      {query.currentData && numbers.data && (
        <>
          <DetailsForm
            {...saving}
            scrollViewRef={scrollViewRef}
            profileData={demand(query.currentData, demanded)}
            countries={countryList ?? []}
          />
          {!onSuccess && <NextStepPostSignUpButton />}
        </>
      )}
    </DescribedFormFrame>
  );
};

/**
 * Makes a copy, since the profile belongs to the query's cache and must not be changed there. The
 * names are spread last, so Required replaces what the operator has set, and adds a field that was
 * left out. With no names, the fields stay as they were.
 */
const demand = ({ fields, ...profile }: ProfileSchema, names: ProfileAttribute[]) => ({
  ...profile,
  fields: {
    ...fields,
    ...Object.fromEntries(names.map((name) => [name, ProfileFieldTypeEnum.Required])),
  },
});
