/*
 * Shows a password field and a login button, both of which submit through the same schema form.
 * Validation happens here, while the request itself belongs to the parent: valid values go out
 * through onSubmit, and the outcome comes back as isLoading and error.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, type FormError } from '@/shared/forms/useSchemaForm';

/**
 * The state of the parent's login request. isLoading locks the input and marks the button as busy,
 * and error feeds the alert above the field.
 */
interface WelcomeBackFormProps {
  onSubmit: (values: { password: string }) => void;
  isLoading: boolean;
  error: FormError | null;
}

/**
 * An empty password fails the required rule, so the untouched default of '' doesn't reach
 * onSubmit.
 */
const schema = yup.object({ password: yup.string().required() });

export const WelcomeBackForm = ({ onSubmit, isLoading, error }: WelcomeBackFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { control, submit, alertText } = useSchemaForm({
    schema,
    defaultValues: { password: '' },
    onSubmit,
    error,
  });

  return (
    <View style={styles.form}>
      {alertText && <Alert type="danger" title={alertText} />}
      <FormInput
        control={control}
        name="password"
        aria-label={t('login:password')}
        secureTextEntry
        autoComplete="current-password"
        disabled={isLoading}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Button
        leftIcon={rtlSignInIcon}
        isLoading={isLoading}
        loadingText={t('login:button-login-loading')}
        onPress={submit}
      >
        {t('login:button-login')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
