/*
 * Collects a number and a name, joins the chosen payment to them and sends all three in one create
 * request. The form's values pass through the schema first; `useSaving` gets the request together
 * with `goBack`, and what it returns is spread into the form. Its `isLoading` also locks the
 * fields and the payment while the card is being saved.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useCreateRfIdTagMutation } from '@/backend/rfid/RfIdEndpoints';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { DecidedButton } from '@/shared/DecidedButton';
import { FormInput } from '@/shared/forms/FormInput';
import { useSaving } from '@/shared/forms/useSaving';
import { useSchemaForm } from '@/shared/forms/useSchemaForm';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';

import { TagPayment, useTagPayment } from './TagPayment';

/**
 * Trimming comes before the check, so a token of three spaces becomes '' and is refused, just like
 * an untouched field.
 */
const schema = yup.object({
  token: yup.string().trim().required(),
  name: yup.string().trim().required(),
});

/** Adds a card by the number that is printed on it. */
export const RfIdManualCreateScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  const payment = useTagPayment();
  // Lives outside the form, so the schema does not check it.
  const payment_method = payment.payment.paymentId;
  const [create, creating] = useCreateRfIdTagMutation();
  // The arrow is made anew in each render and so sends the payment chosen last, not the one from
  // when the screen opened.
  const saving = useSaving(
    [(card: yup.InferType<typeof schema>) => create({ ...card, payment_method }), creating],
    goBack,
  );
  const { control, submit, alertText } = useSchemaForm({
    schema,
    defaultValues: { token: '', name: '' },
    ...saving,
  });
  // Shared by both inputs, so that neither can be edited while its value is on the way.
  const field = { control, disabled: saving.isLoading };

  return (
    <ScreenContainerForm style={styles.page}>
      <FormInput
        {...field}
        name="token"
        label={`${t('rfids:tag-token-placeholder')}*`}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <FormInput {...field} name="name" label={`${t('rfids:tag-name-placeholder')}*`} />
      <TagPayment {...payment} disabled={saving.isLoading} />
      {alertText && <Alert type="danger" title={t('rfids:titles.error')} message={alertText} />}
      <DecidedButton
        decision={payment.decision}
        isLoading={saving.isLoading}
        onPress={() => submit()}
      >
        {t('rfids:add-button')}
      </DecidedButton>
      <Button type="secondary" onPress={goBack}>
        {t('rfids:cancel-button')}
      </Button>
    </ScreenContainerForm>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingS } }));
