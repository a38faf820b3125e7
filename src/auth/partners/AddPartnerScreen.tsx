/*
 * Offers the partners in a dropdown, saves the chosen one and moves on in the set-up. Three paths
 * lead to the next step: the callback given to useSaving, the effect that finds a partner in the
 * stored profile, and the skip button. They all end in nextStepPostSignUpFlow, which does nothing
 * once this screen has lost focus, so a late second call doesn't jump over a step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import {
  useGetPartnersQuery,
  useUpdateProfilePartnersMutation,
} from '@/backend/partners/PartnersEndpoints';
import { selectProfile, useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';
import { Alert, Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { Dropdown } from '@/shared/Dropdown';
import { useSaving } from '@/shared/forms/useSaving';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { NextStepPostSignUpButton } from '../post-sign-up/NextStepPostSignUpButton';
import { useNextStepPostSignUpFlow } from '../post-sign-up/useNextStepPostSignUpFlow';

/** A new driver says which organisation he belongs to: it may pay for his charging. */
export const AddPartnerScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const partnerLabel = usePartnerLabel();
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  const {
    currentData: partners,
    isFetching,
    refetch,
  } = useGetPartnersQuery(undefined, useIfSignedIn());
  const { isLoading, error, onSubmit } = useSaving(
    useUpdateProfilePartnersMutation(),
    nextStepPostSignUpFlow,
  );
  // Null means that nothing is chosen. The button and submit both test for exactly that, so a
  // falsy id such as 0 would still be sent.
  const [partnerId, setPartnerId] = useState<Identifier | null>(null);

  // He may have chosen one on another phone.
  const hasPartner = !!useAppSelector(selectProfile)?.partnerIds?.length;
  // The callback is made anew at each render, with the step index of that render. As an effect
  // event the latest one is called without being a dependency; listed as one, it would run the
  // effect again at each render while hasPartner holds.
  const goOn = useEffectEvent(nextStepPostSignUpFlow);
  useEffect(() => {
    if (hasPartner) goOn();
  }, [hasPartner]);

  const submit = () => partnerId !== null && onSubmit({ partnerId });

  // Loading and error both hang on a missing list, so reading again with a list at hand raises
  // neither. An empty list still counts as one.
  return (
    <ScreenContainerScrollView
      showLoading={!partners && isFetching}
      errorComponent={{ show: !partners, onErrorRetry: () => void refetch() }}
      style={styles.page}
    >
      <Dropdown
        label={t('add-partner:headline', { partnerLabel })}
        placeholder={t('profile:label.select_option')}
        items={(partners ?? []).map(({ id, name }) => ({ value: id, label: name }))}
        value={partnerId}
        onChangeValue={setPartnerId}
        searchable
        searchPlaceholder={t('profile:label.phone_code_search')}
        disabled={isLoading}
      />
      <Typography>{t('add-partner:description')}</Typography>
      <Button disabled={partnerId === null} isLoading={isLoading} onPress={submit}>
        {t('register:submit')}
      </Button>
      <NextStepPostSignUpButton disabled={isLoading} />
      {error && (
        <Alert
          type="danger"
          title={t('common:generic-error.title')}
          message={t('common:generic-error.message')}
        />
      )}
    </ScreenContainerScrollView>
  );
};

/** What the operator calls its partners, such as "Employer". */
function usePartnerLabel() {
  const { t } = useTranslation();
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());
  // With the locale 'de' this reads addPartnerLabel.de. A missing profile, label set or entry ends
  // in undefined, and the translated default steps in.
  const ownLabel = profile?.labels?.addPartnerLabel?.[profile.locale ?? ''];
  return ownLabel ?? t('add-partner:default-label');
}

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingS } }));
