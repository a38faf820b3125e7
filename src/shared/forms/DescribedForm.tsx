import { useEffect, useEffectEvent, useState, type ComponentType, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ScrollView, type ViewProps } from 'react-native';

import type { Edit } from '@/backend/mergeEdit';
import { yup } from '@/core/validation';
import { Alert, Button } from '@/design_system/components';
import { floppyDisk } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

import { createSchema } from './createSchema';
import {
  DescribedControl,
  type DescribedField,
  type DescribedValues,
  type OwnControlProps,
} from './DescribedControl';
import { DetailsFormTestID } from './DetailsFormTestID';
import { findAlertText, useSchemaForm, useValues, type FormError } from './useSchemaForm';
import { useScrollToField } from './useScrollToField';

export interface DescribedFormProps extends ViewProps {
  onSubmit: (edit: Edit<DescribedValues>) => unknown;
  isLoading: boolean;
  error: FormError | null;
  /** The frame that the form stands in. */
  scrollViewRef: RefObject<ScrollView | null>;
}

type Stored = object | null | undefined;

interface Description {
  /** What the form asks for while it holds these values. */
  describe: (values: DescribedValues) => DescribedField[];
  /** Of all fields, also of those that don't show yet. They follow what the backend holds. */
  startValues: DescribedValues;
  /** What the backend holds. */
  stored: Stored;
  /** How it would hold these values. */
  toStored?: (values: DescribedValues) => DescribedValues;
  /** Also values that he hasn't changed can be saved. */
  isRepeatable?: (values: DescribedValues) => boolean;
  /** Of a choice that isn't made yet. */
  placeholder: string;
  ownControls?: Record<string, ComponentType<OwnControlProps>>;
}

/** A form whose fields the backend describes. */
export const DescribedForm = ({
  describe,
  startValues,
  stored,
  toStored = (values) => values,
  isRepeatable,
  placeholder,
  ownControls = {},
  onSubmit,
  isLoading,
  error,
  scrollViewRef,
  style,
  ...rest
}: DescribedFormProps & Description) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const [sent, setSent] = useState<string>();
  const save = (typed: DescribedValues, isOwn: (name: string) => boolean) => {
    setSent(held);
    const all = Object.entries(toStored(typed));
    const changes = all.filter(([name]) => isOwn(name));
    const isProposed = ([name, value]: [string, string]) =>
      !isOwn(name) && !isStored(stored, name) && (value || names.includes(name));
    return onSubmit({
      changes: Object.fromEntries(changes),
      proposed: Object.fromEntries(all.filter(isProposed)),
    });
  };
  const { control, submit, submitCount, isInvalid, isOwn, focus, checkFaults, change } =
    useSchemaForm({
      schema: yup.lazy((typed: DescribedValues) => createSchema(describe(typed))),
      defaultValues: startValues,
      onSubmit: save,
      error,
      mode: 'onTouched',
      shouldFocusError: false,
    });
  const values = useValues(control, Object.keys(startValues));
  const held = JSON.stringify(values);
  const fields = describe(values);
  const filled = createSchema(fields).cast(values, { assert: false });
  const names = fields.map(({ name }) => name);
  const alertText = error && findAlertText(error, names);
  const canSave =
    Object.keys(startValues).some(isOwn) ||
    isRepeatable?.(values) ||
    // What the form proposes may be all that the operator still needs.
    fields.some(({ name, isRequired }) => isRequired && filled[name] && !isStored(stored, name));
  // Any change can make it right.
  const isRefused = held === sent && Object.keys(error?.fieldErrors ?? {}).length > 0;

  // An individual may leave open what a company has to fill in.
  const required = fields.flatMap(({ name, isRequired }) => (isRequired ? name : [])).join();
  const checkAgain = useEffectEvent(() => checkFaults(names));
  useEffect(() => checkAgain(), [required]);

  const { formProps, refOf, scrollToField } = useScrollToField(scrollViewRef);
  const showFault = useEffectEvent(() => {
    const faulty = names.find((name) => isInvalid(name) || error?.fieldErrors?.[name]);
    if (faulty || alertText) scrollToField(faulty);
    if (faulty) focus(faulty);
  });
  // The backend's answer can reach the form after the attempt has ended.
  const hasFailed = !!error;
  const fieldErrors = error?.fieldErrors;
  useEffect(() => {
    // News that come during the attempt make the library forget it.
    if (submitCount || hasFailed) showFault();
  }, [submitCount, hasFailed, fieldErrors]);

  return (
    <View
      testID={DetailsFormTestID.DetailsView}
      {...rest}
      {...formProps}
      style={[styles.form, style]}
    >
      {alertText && <Alert type="danger" title={alertText} testID={DetailsFormTestID.Alert} />}
      {fields.map((field) => (
        <DescribedControl
          key={field.name}
          ref={refOf(field.name)}
          field={field}
          control={control}
          change={change}
          disabled={isLoading}
          placeholder={placeholder}
          OwnControl={ownControls[field.name]}
        />
      ))}
      <Button
        leftIcon={floppyDisk}
        disabled={!canSave || isRefused || names.some(isInvalid)}
        isLoading={isLoading}
        loadingText={t('profile:button.submit_loading')}
        onPress={submit}
        testID={DetailsFormTestID.EditButton}
      >
        {t('profile:button.submit')}
      </Button>
    </View>
  );
};

const isStored = (stored: Stored, name: string) =>
  !!(stored as Record<string, unknown> | null | undefined)?.[name];

const useStyles = themedStyles((theme) => StyleSheet.create({ form: { gap: theme.spacingS } }));
