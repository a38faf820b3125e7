import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useDeleteRfIdTagMutation, useUpdateRfIdTagMutation } from '@/backend/rfid/RfIdEndpoints';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useBackButton } from '@/core/navigation/useBackButton';
import { ScreenName } from '@/core/ScreenName';
import { yup } from '@/core/validation';
import { Alert, Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { IdTagTypeEnum } from '@/platform/backend-client';
import { DecidedButton } from '@/shared/DecidedButton';
import { FormInput } from '@/shared/forms/FormInput';
import { useSaving } from '@/shared/forms/useSaving';
import { useSchemaForm, useValues } from '@/shared/forms/useSchemaForm';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';

import { ScanRfId } from './ScanRfId';
import { TagPayment, useTagPayment } from './TagPayment';

/** The card that a charger has read gets a name, unless it belongs to somebody. */
export const CompleteRfIdTagSetupScreen = ({
  route: { params },
}: AppScreenProps<'CompleteRfIdTagSetup'>) => {
  const styles = useStyles();
  return (
    <ScreenContainerForm style={styles.page}>
      {params.id === null ? <TakenCard /> : <NewCard id={params.id} />}
    </ScreenContainerForm>
  );
};

const TakenCard = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const openCards = useOpenCards();
  useBackButton(openCards);
  return (
    <>
      <Typography bold style={styles.text}>
        {t('rfids:tag-already-registered-error')}
      </Typography>
      <ScanRfId type="danger" />
      <Button type="secondary" onPress={openCards}>
        {t('rfids:cancel-button')}
      </Button>
    </>
  );
};

const schema = yup.object({ name: yup.string().trim().required() });

const NewCard = ({ id }: { id: string }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const type = IdTagTypeEnum.Rfid;
  const openCards = useOpenCards();
  const payment = useTagPayment();
  const payment_method = payment.payment.paymentId;
  const [update, updating] = useUpdateRfIdTagMutation();
  const [remove, removing] = useDeleteRfIdTagMutation();
  const saving = useSaving(
    [
      ({ name }: { name: string }) => update({ id, type, payload: { name, payment_method } }),
      updating,
    ],
    openCards,
  );
  // It is on the account already.
  const discarding = useSaving([() => remove({ id, type }), removing], openCards);
  const discard = () => {
    if (!saving.isLoading && !discarding.isLoading) void discarding.onSubmit({});
  };
  useBackButton(discard);

  const { control, submit, alertText } = useSchemaForm({
    schema,
    defaultValues: { name: '' },
    ...saving,
  });
  const isValid = schema.isValidSync(useValues(control, ['name']));
  const failure = alertText ?? discarding.error?.message;

  return (
    <>
      <Typography bold style={styles.text}>
        {t('rfids:edit-description')}
      </Typography>
      <ScanRfId type="success" />
      <Typography type="h1" style={styles.text}>
        {id}
      </Typography>
      <TagPayment {...payment} />
      <FormInput
        control={control}
        name="name"
        label={`${t('rfids:tag-name-placeholder')}*`}
        disabled={saving.isLoading}
      />
      {failure && <Alert type="danger" title={t('rfids:titles.error')} message={failure} />}
      <DecidedButton
        decision={payment.decision}
        isLoading={saving.isLoading}
        disabled={discarding.isLoading || !isValid}
        onPress={() => submit()}
      >
        {t('rfids:add-button')}
      </DecidedButton>
      <Button
        type="secondary"
        isLoading={discarding.isLoading}
        disabled={saving.isLoading}
        onPress={discard}
      >
        {t('rfids:cancel-button')}
      </Button>
    </>
  );
};

/** Leads back to the list: the charger and its instructions are done with. */
function useOpenCards() {
  const { navigate } = useAppNavigation();
  return () => navigate(ScreenName.RfId, undefined, { pop: true });
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { gap: theme.spacingS },
    text: { textAlign: 'center' },
  }),
);
