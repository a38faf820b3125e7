/*
 * Draws the form for changing a password: the old one, then the new one twice. The schema joins
 * the old password's rule with those that NewPasswordFields exports, and useSchemaForm ties it to
 * the inputs, the button and the alert. Sending is left to the caller, which gives back isLoading
 * and error.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';

import type { PasswordChange } from '@/backend/profile';
import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { userLock } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { useSchemaForm, type FormError } from '@/shared/forms/useSchemaForm';

import { NewPasswordFields, useNewPasswordRules } from './NewPasswordFields';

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
  // The names in the schema, in the default values and in the inputs must agree, including those
  // inside NewPasswordFields.
  const form = useSchemaForm({
    schema: yup.object({ oldPassword: yup.string().required(), ...useNewPasswordRules() }),
    defaultValues: { oldPassword: '', password: '', confirmedPassword: '' },
    onSubmit,
    error,
  });
  const { control, submit, alertText } = form;
  // Spread over all three inputs, so that none can be edited while the request runs.
  const field = { disabled: isLoading, testID: TestID.InputField };

  // A testID from the caller replaces the one here, because rest comes after it. The style is
  // taken out of rest so that it adds to the form's gap.
  return (
    <View testID={TestID.ChangePasswordForm} {...rest} style={[styles.form, style]}>
      {alertText && <Alert type="danger" title={alertText} testID={TestID.Alert} />}
      <FormInput
        {...field}
        control={control}
        name="oldPassword"
        label={t('password:label.oldPassword')}
        secureTextEntry
        autoComplete="current-password"
      />
      <NewPasswordFields {...field} form={form} />
      <Button leftIcon={userLock} isLoading={isLoading} onPress={submit} testID={TestID.Button}>
        {t('password:button')}
      </Button>
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
