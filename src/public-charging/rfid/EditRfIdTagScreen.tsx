import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { isSameId } from '@/backend/isSameId';
import { useGetRfIdTagsQuery, useUpdateRfIdTagMutation } from '@/backend/rfid/RfIdEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useScreenTitle } from '@/core/navigation/useScreenTitle';
import { useWish } from '@/core/navigation/useWish';
import { Alert, Button, Typography, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import {
  IdTagTypeEnum,
  RfidCardStatusEnum,
  RFidVehicleTypeEnum,
  type RfidCardSchema,
} from '@/platform/backend-client';
import { DecidedButton } from '@/shared/DecidedButton';
import { FormInput } from '@/shared/forms/FormInput';
import { FormSelect } from '@/shared/forms/FormSelect';
import { getFailureMessage, getFormError } from '@/shared/forms/getFailureMessage';
import { useSchemaForm, useValues } from '@/shared/forms/useSchemaForm';
import { ScreenContainerForm } from '@/shared/screen-container/ScreenContainerForm';

import { generateSchema, type TagValues } from './generateSchema';
import { TagPayment, useTagPayment } from './TagPayment';

const SHOWN = ['name', 'status', 'vehicle_type', 'payment_method'] as const;

type Params = AppParamList['EditRfIdTag'];

/** Changes a card, or a car that chargers recognise. */
export const EditRfIdTagScreen = ({ route: { params } }: AppScreenProps<'EditRfIdTag'>) => {
  const { t } = useTranslation();
  const { id, tagType = IdTagTypeEnum.Rfid } = params;
  const { currentData: tags, isFetching, refetch } = useGetRfIdTagsQuery(tagType, useIfSignedIn());
  const tag = tags?.find((candidate) => isSameId(candidate.id, id));
  // A car bears its own name there.
  useScreenTitle(tagType === IdTagTypeEnum.MacAddress ? tag?.vid : t('rfids:titles.edit'));
  useLeaveOnceRemoved(tags, tag);

  return (
    <ScreenContainerForm
      showLoading={!tags && isFetching}
      errorComponent={{ show: !tags, onErrorRetry: () => void refetch() }}
    >
      <TagForm {...params} tagType={tagType} tag={tag} />
    </ScreenContainerForm>
  );
};

/** On another phone. Of a card that is gone there is nothing to change. */
function useLeaveOnceRemoved(tags?: RfidCardSchema[], tag?: RfidCardSchema) {
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  const wasListed = useRef(false);
  useEffect(() => {
    if (tag) wasListed.current = true;
    else if (tags && wasListed.current && isFocused) goBack();
  }, [tags, tag, isFocused, goBack]);
}

interface TagFormProps extends Params {
  tagType: IdTagTypeEnum;
  /** A car that has just been recognised can be missing from the list. */
  tag?: RfidCardSchema;
}

const TagForm = ({ id, tagType, tag, paymentId, shouldShowSuccessToast }: TagFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  const { showErrorToast, showSuccessToast } = useToast();
  const { wishFor } = useWish<TagValues>();
  const payment = useTagPayment(tag);
  const payment_method = payment.payment.paymentId;
  const earlierId = tag?.payment_method;
  // What pays by default is only shown, unless he chooses it. A method that is gone gives way to what is shown.
  const isPaymentNew =
    !!payment_method && payment_method !== earlierId && (!!paymentId || earlierId !== 'default');
  const [update, { isLoading, error }] = useUpdateRfIdTagMutation();

  const save = (values: TagValues, isOwn: (name: string) => boolean) =>
    wishFor(values, async (signal) => {
      const changes = Object.entries(values).filter(([name]) => isOwn(name));
      const payload = { ...Object.fromEntries(changes), ...(isPaymentNew && { payment_method }) };
      const saved = await update({ id, type: tagType, payload, shown: SHOWN });
      if (saved.error) {
        showErrorToast(getFailureMessage(saved.error) ?? '');
        return false;
      }
      if (!signal.aborted) goBack();
      if (shouldShowSuccessToast) showSuccessToast(t('rfids:mac-address-success'));
      return true;
    });

  const schema = generateSchema(tagType);
  const { control, submit, alertText } = useSchemaForm({
    schema,
    defaultValues: getValues(tag),
    onSubmit: save,
    error: getFormError(error),
  });
  const values = useValues(control, ['name', 'status', 'vehicle_type']);

  const isCar = tagType === IdTagTypeEnum.MacAddress;
  const isExpired = tag?.status === RfidCardStatusEnum.Expired;
  const disabled = isLoading || isExpired;
  const hasStatus = !isExpired && tag?.status !== RfidCardStatusEnum.Disabled;

  return (
    <View style={styles.form}>
      <View>
        <FormInput
          control={control}
          name="name"
          label={`${isCar ? t('rfids:tag-description-placeholder') : t('rfids:tag-name-placeholder')}*`}
          disabled={disabled}
        />
        {isCar && (
          <Typography type="bodySmall" style={styles.hint}>
            {t('rfids:tag-description-label')}
          </Typography>
        )}
      </View>
      {isCar && (
        <FormSelect
          control={control}
          name="vehicle_type"
          label={`${t('rfids:tag-vehicle-type-label')} *`}
          items={[
            { value: RFidVehicleTypeEnum.CompanyCar, label: t('rfids:vehicle_type.company') },
            { value: RFidVehicleTypeEnum.PrivateCar, label: t('rfids:vehicle_type.private') },
          ]}
          disabled={disabled}
        />
      )}
      <TagPayment {...payment} disabled={disabled} />
      {hasStatus && (
        <View style={styles.status}>
          <FormSelect
            control={control}
            name="status"
            label={t('rfids:status-label')}
            items={[
              { value: RfidCardStatusEnum.Active, label: t('rfids:status-active') },
              { value: RfidCardStatusEnum.Suspended, label: t('rfids:status-suspended') },
            ]}
            disabled={isLoading}
          />
          {isCar && (
            <Typography type="bodySmall" style={styles.hint}>
              {t('rfids:tag-status-description')}
            </Typography>
          )}
        </View>
      )}
      {alertText && <Alert type="danger" title={t('rfids:titles.error')} message={alertText} />}
      <DecidedButton
        decision={payment.decision}
        isLoading={isLoading}
        disabled={isExpired || !schema.isValidSync(values)}
        onPress={() => submit()}
      >
        {t('rfids:save-button')}
      </DecidedButton>
      <Button type="secondary" disabled={isLoading} onPress={goBack}>
        {t('rfids:cancel-button')}
      </Button>
    </View>
  );
};

const getValues = (tag?: RfidCardSchema): TagValues => ({
  name: tag?.name ?? '',
  status: tag?.status,
  vehicle_type: tag?.vehicle_type,
});

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    form: { gap: theme.spacingS },
    // The open list lies over the buttons below.
    status: { zIndex: 1 },
    // Where a field says what is wrong with it.
    hint: { marginStart: theme.spacingXS, marginTop: 2 },
  }),
);
