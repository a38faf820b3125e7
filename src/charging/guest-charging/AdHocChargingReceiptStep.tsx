import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useUpdateAdHocEmailMutation } from '@/backend/profile';
import { useSettings } from '@/core/settings/useSettings';
import { yup } from '@/core/validation';
import { Alert, Button, Separator, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { FormInput } from '@/shared/forms/FormInput';
import { getFormError } from '@/shared/forms/getFailureMessage';
import { useSchemaForm } from '@/shared/forms/useSchemaForm';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';

const email = yup.string().defined().trim().email();

/** Asks a guest where his receipt shall go. */
export const AdHocChargingReceiptStep = ({ onNextStep }: { onNextStep: () => void }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const canSkip = !!useSettings().features?.receipts?.canAdHocSkipEmail;
  const [save, { isLoading, error, originalArgs }] = useUpdateAdHocEmailMutation();
  const isSkipping = isLoading && !originalArgs?.sendEmail;

  const send = async (receipt: Parameters<typeof save>[0]) => {
    if (!(await save(receipt)).error) onNextStep();
  };
  const { control, submit, alertText } = useSchemaForm({
    schema: yup.object({ email: canSkip ? email : email.required() }),
    defaultValues: { email: '' },
    onSubmit: (values) => send({ ...values, sendEmail: true }),
    error: getFormError(error),
  });

  return (
    <ScreenContainerForm style={styles.page}>
      {alertText && <Alert type="danger" title={alertText} />}
      <Typography type="h1" accessibilityRole="header">
        {t('email-receipt:title')}
      </Typography>
      <Alert title={t('email-receipt:description')} />
      <FormInput
        control={control}
        name="email"
        label={t('email-receipt:placeholder')}
        keyboardType="email-address"
        autoComplete="email"
        disabled={isLoading}
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      <Button isLoading={isLoading && !isSkipping} disabled={isSkipping} onPress={submit}>
        {t('email-receipt:continue')}
      </Button>
      {canSkip && (
        <>
          <Separator />
          <Button
            type="secondary"
            isLoading={isSkipping}
            disabled={isLoading && !isSkipping}
            onPress={() => void send({ sendEmail: false })}
          >
            {t('email-receipt:skip')}
          </Button>
        </>
      )}
    </ScreenContainerForm>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingS } }));
