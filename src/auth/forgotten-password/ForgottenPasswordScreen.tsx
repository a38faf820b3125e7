/*
 * Asks for an email address and has a recovery mail sent to it. The button and the keyboard's send
 * key share one submit, which checks the address and then starts the request inside a wish. If the
 * backend takes it, the screen goes back to the login; if not, the failure appears above the input
 * and the address can be sent again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm } from '@/shared/forms/useSchemaForm';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { emailSchema } from '../login/LoginForm';
import { useRecoveryMail } from './useRecoveryMail';

export const ForgottenPasswordScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { popTo } = useAuthNavigation();
  const { wishFor } = useWish<string>();
  const { sendRecoveryMail, isLoading, failure } = useRecoveryMail();
  // The login form's own schema, so both screens hold an address to the same rule.
  const { control, submit } = useSchemaForm({
    schema: emailSchema,
    defaultValues: { email: '' },
    onSubmit: ({ email }) =>
      wishFor(email, async (signal) => {
        // A refusal comes back as false and not as an exception, so the screen simply stays and
        // shows `failure`. The signal is read after the wait because it may be aborted while the
        // request runs; then nobody is moved to the login, though sendRecoveryMail has already
        // shown its alert.
        if ((await sendRecoveryMail(email)) && !signal.aborted) popTo(ScreenName.Login);
      }),
  });

  return (
    <ScreenContainerScrollView style={styles.page}>
      {failure && <Alert type="danger" title={failure} />}
      <FormInput
        control={control}
        name="email"
        label={t('login:username')}
        keyboardType="email-address"
        autoComplete="email"
        disabled={isLoading}
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      <Button isLoading={isLoading} onPress={submit}>
        {t('forgotten:submit')}
      </Button>
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingS } }));
