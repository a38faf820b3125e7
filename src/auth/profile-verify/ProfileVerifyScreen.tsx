/*
 * Walks through the steps that useProfileVerifySteps finds due, details first, then email and
 * phone, and ends with a thank-you page. The profile is read anew on opening; until that answer is
 * in, the pager appears only if something is already known to be due. A finished step is reported
 * through finish, and the hook then hands out the next one.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/design_system/components';
import { check } from '@/design_system/icons';
import { LoadingOverlay } from '@/shared/LoadingOverlay';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';
import { StepPager } from '@/shared/StepPager';

import { DetailsFormContainer } from '../details/DetailsFormContainer';
import { ProfileVerifyStep } from './ProfileVerifyStep';
import { useProfileVerifySteps } from './useProfileVerifySteps';
import { VerifyCodeStep } from './VerifyCodeStep';

/** Leads a driver through what the operator still wants before he can charge or pay. */
export const ProfileVerifyScreen = () => {
  const { t } = useTranslation();
  // The operator may want more by now than the app knows of.
  const query = useGetProfileQuery(undefined, {
    ...useIfSignedIn(),
    refetchOnMountOrArgChange: true,
  });
  const { step, missing, met, finish, ...progress } = useProfileVerifySteps();
  const [isReading, setIsReading] = useState(false);
  // Date.now is handed over uncalled: React calls it for the first render, and the time then stays
  // fixed.
  const [openedAt] = useState(Date.now);
  // For a screen opened at 1000, a profile cached at 400 isn't enough, while an answer at 1300 is.
  // Without any answer the stamp counts as 0.
  const isKnown = (query.fulfilledTimeStamp ?? 0) >= openedAt;

  const finishDetails = async () => {
    // A new address or number has to be verified as well.
    setIsReading(true);
    // finish has to wait for this: by the old profile a changed address would not be due yet, and
    // the success page could show too early. A failed read resolves too, so the lines below still
    // run.
    await query.refetch();
    finish('details');
    setIsReading(false);
  };

  // Where nothing is left to do, because it has been done elsewhere, he is told so.
  if (!met.length && !isKnown) {
    return (
      <ScreenContainerView
        showLoading={query.isFetching}
        errorComponent={{ show: query.isError, onErrorRetry: () => void query.refetch() }}
      />
    );
  }
  return (
    <StepPager
      title={t('verify:profile')}
      page={step ?? 'success'}
      currentStep={progress.numberOfStepsDone}
      totalSteps={progress.numberOfSteps}
    >
      {step === 'details' && (
        <DetailsFormContainer demanded={missing} onSuccess={() => void finishDetails()} />
      )}
      {(step === 'email' || step === 'phone') && (
        <VerifyCodeStep type={step} onVerified={() => finish(step)} />
      )}
      {!step && <SuccessStep met={met} />}
      {isReading && <LoadingOverlay />}
    </StepPager>
  );
};

const SuccessStep = ({ met }: { met: string[] }) => {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // Stays empty when only the details were due, and the plain thank-you is shown then.
  const verified = [
    met.includes('email') && t('verify:email'),
    met.includes('phone') && t('verify:phone'),
  ].filter(Boolean);

  return (
    <ProfileVerifyStep
      icon={check}
      description={
        verified.length
          ? t('verify:thank-you-message', { component: verified.join(', ') })
          : t('invite:thank-you')
      }
    >
      <Button onPress={goBack}>{t('verify:close-button')}</Button>
    </ProfileVerifyStep>
  );
};
