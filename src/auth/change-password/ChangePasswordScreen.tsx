/*
 * Connects the password form with the backend. A submit runs the mutation inside wishFor, whose
 * signal tells whether the driver still waits for the outcome. A failure goes two ways: to the
 * form through the mutation's error, and to tellIfLeft.
 */
import { useTranslation } from 'react-i18next';

import { useChangePasswordMutation, type PasswordChange } from '@/backend/profile';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import { getFormError } from '@/shared/forms/getFailureMessage';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { ChangePasswordForm } from './ChangePasswordForm';

const TestID = {
  ChangePasswordContainer: 'ChangePasswordContainer',
  SuccessToast: 'SuccessToast',
} as const;

export const ChangePasswordScreen = () => {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { showSuccessToast } = useToast();
  const { wishFor } = useWish<PasswordChange>();
  const tellIfLeft = useTellIfLeft();
  const [changePassword, { error, isLoading }] = useChangePasswordMutation();

  const change = (values: PasswordChange) =>
    wishFor(values, async (signal) => {
      // The mutation's promise resolves with an error instead of rejecting, so the result must be
      // looked at before success is reported.
      const changed = await changePassword(values);
      if (changed.error) return tellIfLeft(changed.error);
      // An aborted signal only prevents going back; the toast still appears, since the password
      // has changed either way.
      if (!signal.aborted) goBack();
      showSuccessToast(t('password:password_changed'), {
        props: { testID: TestID.SuccessToast },
      });
    });

  return (
    <ScreenContainerForm testID={TestID.ChangePasswordContainer}>
      <ChangePasswordForm onSubmit={change} isLoading={isLoading} error={getFormError(error)} />
    </ScreenContainerForm>
  );
};
