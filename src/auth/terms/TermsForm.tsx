/*
 * Gathers the consents to a list of terms and hands them up when each required one is accepted.
 * useTermsForm builds schema and defaults from the list, TermsConsent draws the fields, and a
 * submit that fails scrolls the caller's frame to the first term still missing. AdHocTermsForm is
 * the same form with a fixed button text.
 */
import { useEffect, useEffectEvent, type ReactNode, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ScrollView, type ViewProps } from 'react-native';

import { useSettings } from '@/core/settings/useSettings';
import { yup } from '@/core/validation';
import { Button } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import type { TermSchema } from '@/platform/backend-client';
import { useSchemaForm } from '@/shared/forms/useSchemaForm';
import { useScrollToField } from '@/shared/forms/useScrollToField';

import { TermsConsent, toFieldName, type Consents } from './TermsConsent';

interface TermsFormProps extends ViewProps {
  terms: TermSchema[];
  /** Called once every required term is accepted. */
  onSubmit: (consents: Consents) => void;
  /** The frame that the form stands in. */
  scrollViewRef: RefObject<ScrollView | null>;
  submitText: string;
  /** What stands above a term's document. */
  headerSlot?: (term: TermSchema) => ReactNode;
}

/** What guests accept. */
export const AdHocTermsForm = (props: Omit<TermsFormProps, 'submitText' | 'headerSlot'>) => {
  const { t } = useTranslation();
  return <TermsForm {...props} submitText={t('accept-terms-of-use:continue')} />;
};

export const TermsForm = ({
  terms,
  onSubmit,
  scrollViewRef,
  submitText,
  headerSlot,
  ...rest
}: TermsFormProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { control, submit, isSubmitting, submitCount, isInvalid } = useTermsForm(terms, onSubmit);
  const { formProps, refOf, scrollToField } = useScrollToField(scrollViewRef);
  // Reads the latest terms and isInvalid without making them a reason for the effect to run. The
  // list's order is the order on the screen, so find gives the topmost invalid term; when there is
  // none, nothing scrolls.
  const showMissing = useEffectEvent(() => {
    const missing = terms.map(toFieldName).find(isInvalid);
    if (missing) scrollToField(missing);
  });
  // Zero means no submit yet, so nothing scrolls on opening; a further submit raises the count and
  // scrolls again if a term is still missing.
  useEffect(() => {
    if (submitCount) showMissing();
  }, [submitCount]);

  return (
    <View {...rest} {...formProps}>
      <TermsConsent
        termsList={terms}
        control={control}
        isFormLoading={isSubmitting}
        refOf={refOf}
        headerSlot={headerSlot}
      />
      <Button
        rightIcon={rtlChevronIcon}
        isLoading={isSubmitting}
        loadingText={t('message:loading')}
        onPress={submit}
        style={styles.submit}
      >
        {submitText}
      </Button>
    </View>
  );
};

/**
 * Shared by all terms: isTrue and required give new schemas and leave this one as it is.
 */
const box = yup.boolean().default(false);

/** Nothing is accepted beforehand but the news, where the operator has it so. */
function useTermsForm(terms: TermSchema[], onSubmit: TermsFormProps['onSubmit']) {
  const { newsAndPromoVersionId, isReceiveNewsAndPromoEnabled } =
    useSettings().features?.userSettings ?? {};
  // Both ids become strings, so that 7 matches '7'.
  const isAcceptedBeforehand = ({ version_id }: TermSchema) =>
    !!isReceiveNewsAndPromoEnabled && String(version_id) === String(newsAndPromoVersionId);

  // Schema and defaults must have the same keys. With term 3 required, term 7 optional and 7
  // enabled as the news, terms-3 starts as false and terms-7 as true; nothing is handed up until
  // terms-3 is ticked.
  return useSchemaForm<Consents>({
    schema: yup.object(
      Object.fromEntries(
        terms.map((term) => [toFieldName(term), term.is_required ? box.isTrue().required() : box]),
      ),
    ),
    defaultValues: Object.fromEntries(
      terms.map((term) => [toFieldName(term), isAcceptedBeforehand(term)]),
    ),
    onSubmit,
  });
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ submit: { marginTop: theme.spacingM } }),
);
