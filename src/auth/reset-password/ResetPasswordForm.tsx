/*
 * Draws the form for a new password: an email, the password fields and one button. `useSchemaForm`
 * holds the values and calls `onSubmit`; the owner hands back `error` and the two flags. Once
 * `isStored` is set the fields are locked, while the button can still submit, so that a failed
 * sign-in can be tried again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Alert, Button } from '@/design_system/components';
import { userLock } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, type FormError } from '@/shared/forms/useSchemaForm';

import {
  NewPasswordFields,
  useNewPasswordRules,
  type NewPassword,
} from '../change-password/NewPasswordFields';
import { emailSchema } from '../login/LoginForm';

const TestID = {
  ResetPasswordForm: 'ResetPasswordForm',
  InputField: 'InputField',
  Alert: 'Alert',
  Button: 'Button',
} as const;

export interface ResetPasswordValues extends NewPassword {
  email: string;
}

interface ResetPasswordFormProps extends ViewProps {
  onSubmit: (values: ResetPasswordValues) => void;
  isLoading: boolean;
  /** The new password is in force: only the sign-in is left. */
  isStored: boolean;
  error: FormError | null;
}

export const ResetPasswordForm = ({
  onSubmit,
  isLoading,
  isStored,
  error,
  style,
  ...rest
}: ResetPasswordFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // The email rule and the password rules make one schema, and its keys have to match the names in
  // `defaultValues`. The password rules come from a hook, so this call must run at each render and
  // under no condition.
  const form = useSchemaForm({
    schema: emailSchema.shape(useNewPasswordRules()),
    defaultValues: { email: '', password: '', confirmedPassword: '' },
    onSubmit,
    error,
  });
  return (
    <View testID={TestID.ResetPasswordForm} {...rest} style={[styles.form, style]}>
      {form.alertText && <Alert type="danger" title={form.alertText} testID={TestID.Alert} />}
      <FormInput
        control={form.control}
        name="email"
        label={t('login:username')}
        keyboardType="email-address"
        autoComplete="email"
        disabled={isLoading || isStored}
      />
      <NewPasswordFields form={form} disabled={isStored} testID={TestID.InputField} />
      <Button
        leftIcon={userLock}
        isLoading={isLoading}
        onPress={form.submit}
        testID={TestID.Button}
      >
        {t('reset_password:button_label')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
