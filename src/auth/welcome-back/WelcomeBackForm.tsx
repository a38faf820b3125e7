import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useFormErrors, type FormError } from '@/shared/forms/useFormErrors';
import { useFreshValidation } from '@/shared/forms/useFreshValidation';

interface WelcomeBackFormProps {
  onSubmit: (values: { password: string }) => void;
  isLoading: boolean;
  error: FormError | null;
}

const schema = yup.object({ password: yup.string().required() });

export const WelcomeBackForm = ({ onSubmit, isLoading, error }: WelcomeBackFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { control, handleSubmit, reset, setError } = useForm({
    defaultValues: { password: '' },
    resolver: yupResolver(schema),
  });
  useFreshValidation(reset);
  useFormErrors(setError, error?.fieldErrors);
  const submit = handleSubmit(onSubmit);

  return (
    <View style={styles.form}>
      {error?.message && <Alert type="danger" title={error.message} />}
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
