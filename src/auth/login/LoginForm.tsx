/*
 * Asks for an email address and passes it to the caller once the form is submitted. The schema
 * describes a valid address, the form hook joins it with the caller's handler and error, and one
 * alert above the field shows the resulting text. The request itself is the caller's, who reports
 * back through `isLoading` and `error`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, type FormError } from '@/shared/forms/useSchemaForm';

/**
 * Trimming comes before the checks: an address with a blank at its end is valid, while a field of
 * nothing but blanks counts as empty and is refused.
 */
export const emailSchema = yup.object({
  // Keyboards that complete an address add a blank.
  email: yup.string().trim().required().email(),
});

interface LoginFormProps extends ViewProps {
  onSubmit: (values: { email: string }) => void;
  isLoading: boolean;
  error: FormError | null;
}

export const LoginForm = ({ onSubmit, isLoading, error, style, ...rest }: LoginFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { control, submit, alertText } = useSchemaForm({
    schema: emailSchema,
    defaultValues: { email: '' },
    onSubmit,
    error,
  });

  // The keyboard's key and the button share `submit`, so both take the same path. The caller's
  // style comes last and wins over the form's own.
  return (
    <View {...rest} style={[styles.form, style]}>
      {alertText && <Alert type="danger" title={alertText} />}
      <FormInput
        control={control}
        name="email"
        aria-label={t('login:username')}
        keyboardType="email-address"
        autoComplete="email"
        disabled={isLoading}
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <Button
        leftIcon={rtlSignInIcon}
        isLoading={isLoading}
        loadingText={t('login:button-login-loading')}
        onPress={submit}
      >
        {t('login:button-continue')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
