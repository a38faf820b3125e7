import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import type { PasswordChange } from '@/backend/profile';
import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { userLock } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, useValues, type FormError } from '@/shared/forms/useSchemaForm';
import { translateKey } from '@/translations';

import { usePasswordRules } from '../sign-up/usePasswordRules';

const TestID = {
  ChangePasswordForm: 'ChangePasswordForm',
  InputField: 'InputField',
  Alert: 'Alert',
  Button: 'Button',
} as const;

interface ChangePasswordFormProps extends ViewProps {
  onSubmit: (values: PasswordChange) => void;
  isLoading: boolean;
  error: FormError | null;
}

export const ChangePasswordForm = ({
  onSubmit,
  isLoading,
  error,
  style,
  ...rest
}: ChangePasswordFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { passwordRules } = usePasswordRules();
  const { control, submit, alertText, checkFaults } = useSchemaForm({
    schema: yup.object({
      oldPassword: yup.string().required(),
      password: passwordRules,
      confirmedPassword: passwordRules.oneOf([yup.ref('password')], () =>
        translateKey('password:password_not_match'),
      ),
    }),
    defaultValues: { oldPassword: '', password: '', confirmedPassword: '' },
    onSubmit,
    error,
  });
  const { password } = useValues(control, ['password']);
  const checkRepeated = useEffectEvent(() => checkFaults(['confirmedPassword']));
  useEffect(() => checkRepeated(), [password]);

  const field = {
    control,
    secureTextEntry: true,
    disabled: isLoading,
    testID: TestID.InputField,
  };

  return (
    <View testID={TestID.ChangePasswordForm} {...rest} style={[styles.form, style]}>
      {alertText && <Alert type="danger" title={alertText} testID={TestID.Alert} />}
      <FormInput
        {...field}
        name="oldPassword"
        label={t('password:label.oldPassword')}
        autoComplete="current-password"
      />
      <FormInput
        {...field}
        name="password"
        label={t('password:label.password')}
        autoComplete="new-password"
      />
      <FormInput
        {...field}
        name="confirmedPassword"
        label={t('password:label.again')}
        autoComplete="new-password"
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Button leftIcon={userLock} isLoading={isLoading} onPress={submit} testID={TestID.Button}>
        {t('password:button')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
