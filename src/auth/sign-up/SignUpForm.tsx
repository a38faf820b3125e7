/*
 * Asks for a new password and hands it up once it fulfils the operator's policy. The rules come
 * from usePasswordRules into the form's schema, and useSchemaForm joins them with the caller's
 * submit function and its last error. The keyboard's go key and the button run the same submit.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { userPlus } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, type FormError } from '@/shared/forms/useSchemaForm';

import { usePasswordRules } from './usePasswordRules';

interface SignUpFormProps extends ViewProps {
  onSubmit: (values: { password: string }) => void;
  isLoading: boolean;
  error: FormError | null;
}

export const SignUpForm = ({ onSubmit, isLoading, error, style, ...rest }: SignUpFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { passwordRules } = usePasswordRules();
  const { control, submit, isSubmitting, alertText } = useSchemaForm({
    schema: yup.object({ password: passwordRules }),
    defaultValues: { password: '' },
    onSubmit,
    error,
    mode: 'onChange',
  });
  // Both are needed: SignUpScreen's submit function returns nothing to wait for, so isSubmitting
  // can end while the account request, told by isLoading, still runs. Either one locks the field
  // and the button against a second submit.
  const isBusy = isLoading || isSubmitting;

  return (
    <View {...rest} style={[styles.form, style]}>
      {alertText && <Alert type="danger" title={alertText} />}
      <FormInput
        control={control}
        name="password"
        aria-label={t('login:password')}
        secureTextEntry
        autoComplete="new-password"
        disabled={isBusy}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Button
        leftIcon={userPlus}
        disabled={isBusy}
        isLoading={isBusy}
        loadingText={t('register:button-register-loading')}
        onPress={submit}
      >
        {t('register:button-register')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
