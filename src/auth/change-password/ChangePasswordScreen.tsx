import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useChangePasswordMutation, type PasswordChange } from '@/backend/profile';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';
import { getFormError } from '@/shared/forms/getFailureMessage';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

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
  const [changePassword, { error, isLoading }] = useChangePasswordMutation();

  const change = (values: PasswordChange) =>
    wishFor(values, async (signal) => {
      const changed = await changePassword(values);
      if (changed.error) return;
      if (!signal.aborted) goBack();
      showSuccessToast(t('password:password_changed'), {
        props: { testID: TestID.SuccessToast },
      });
    });

  return (
    <KeyboardAvoidingViewComponent testID={TestID.ChangePasswordContainer} style={styles.page}>
      <ScreenContainerScrollView>
        <ChangePasswordForm onSubmit={change} isLoading={isLoading} error={getFormError(error)} />
      </ScreenContainerScrollView>
    </KeyboardAvoidingViewComponent>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
