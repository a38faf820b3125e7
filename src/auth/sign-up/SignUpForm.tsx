import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { userPlus } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useFormErrors, type FormError } from '@/shared/forms/useFormErrors';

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
  const { control, formState, handleSubmit, setError } = useForm({
    defaultValues: { password: '' },
    resolver: yupResolver(yup.object({ password: passwordRules })),
    mode: 'onChange',
  });
  useFormErrors(setError, error?.fieldErrors);
  const isBusy = isLoading || formState.isSubmitting;
  const alert = error && findAlertText(error, ['password']);
  const submit = handleSubmit(onSubmit);

  return (
    <View {...rest} style={[styles.form, style]}>
      {alert && <Alert type="danger" title={alert} />}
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

/** What a form says above its fields: all that none of them will show. */
function findAlertText({ message, fieldErrors = {} }: FormError, fields: string[]) {
  const named = Object.entries(fieldErrors);
  if (!named.length) return message;
  const texts = named.filter(([field]) => !fields.includes(field)).map(([, [text]]) => text);
  return texts.join('\n') || undefined;
}

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
