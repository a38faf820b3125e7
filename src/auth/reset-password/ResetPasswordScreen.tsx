/*
 * Stores a new password with the code from the route and then signs the user in with it. A submit
 * runs both steps in order; where only the sign-in has failed, the next submit skips the storing
 * and uses the values that were stored. The mutation's `isSuccess` and `originalArgs` are the
 * memory that tells the two cases apart.
 */
import { useTranslation } from 'react-i18next';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { useScreenLogin } from '../login/useLogin';
import { useResetPasswordMutation } from '../sign-in/AuthEndpoints';
import { ResetPasswordForm, type ResetPasswordValues } from './ResetPasswordForm';

const TestID = {
  ResetPasswordContainer: 'ResetPasswordContainer',
  SuccessToast: 'SuccessToast',
} as const;

/** Where the link of a mail leads whoever has forgotten his password. Another link begins anew. */
export const ResetPasswordScreen = ({ route }: AppScreenProps<'ResetPassword'>) => {
  const resetCode = route.params?.resetCode;
  // With the code as `key`, React mounts a fresh container for another code, so `isStored` and the
  // typed values of the earlier one are dropped.
  return <ResetPasswordContainer key={resetCode} resetCode={resetCode} />;
};

const ResetPasswordContainer = ({ resetCode }: { resetCode?: string }) => {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const { wishFor } = useWish<ResetPasswordValues>();
  const tellIfLeft = useTellIfLeft();
  const { login, error, isLoading: isSigningIn } = useScreenLogin();
  const [resetPassword, { isLoading: isResetting, isError, isSuccess: isStored, originalArgs }] =
    useResetPasswordMutation();

  const store = async ({ email, password, confirmedPassword }: ResetPasswordValues) => {
    const body = { email, password, password_confirmation: confirmedPassword, token: resetCode };
    const { error: refusal } = await resetPassword(body);
    tellIfLeft(refusal, t('reset_password:error'));
    return !refusal;
  };

  const submit = (values: ResetPasswordValues) =>
    wishFor(values, async (signal) => {
      // The link works once. After that, only the sign-in can have failed.
      if (!isStored && !(await store(values))) return;
      // What he has typed while that was stored counts for nothing.
      const data = isStored && originalArgs ? originalArgs : values;
      // An aborted signal skips the sign-in, although the password is in force by now.
      if (!signal.aborted) await login({ grantType: LoginGrantTypeEnum.Password, data });
      // `isStored` dates from the render in which the button was pressed, so it is still false
      // after the first run's `store`. The toast thus belongs to the run that changed the
      // password, not to a repeated sign-in.
      if (isStored) return;
      showSuccessToast(t('password:password_changed'), { props: { testID: TestID.SuccessToast } });
    });

  return (
    <ScreenContainerForm testID={TestID.ResetPasswordContainer}>
      <ResetPasswordForm
        onSubmit={submit}
        isLoading={isResetting || isSigningIn}
        isStored={isStored}
        error={isError ? { message: t('reset_password:error') } : error}
      />
    </ScreenContainerForm>
  );
};
