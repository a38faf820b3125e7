/*
 * Renders the list of terms inside a form that its caller owns. For each term come an optional
 * header, a link to the document and a checkbox tied to the caller's form control. The names from
 * toFieldName bind it together: they key the consents, the schema and defaults in TermsForm, and
 * the refs used for scrolling.
 */
import type { ReactNode, Ref } from 'react';
import type { Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Checkbox, Separator } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { TermSchema } from '@/platform/backend-client';
import { ChevronLink } from '@/shared/ChevronLink';
import { useField } from '@/shared/forms/useSchemaForm';

const TestID = {
  TermItem: 'TermItem',
  TermLink: 'TermLink',
  TermHeaderSlot: 'TermHeaderSlot',
} as const;

/** By the names that `toFieldName` gives. */
export type Consents = Record<string, boolean>;

/**
 * Fields are written and read back by this name, in ReConsentTermsScreen too, so it must be built
 * here alone: version 12 gives terms-12.
 */
export const toFieldName = ({ version_id }: TermSchema) => `terms-${version_id}`;

interface TermsConsentProps {
  termsList: TermSchema[];
  control: Control<Consents>;
  isFormLoading: boolean;
  /** For the box of each field. */
  refOf: (name: string) => Ref<View>;
  /** What stands above a term's document. */
  headerSlot?: (term: TermSchema) => ReactNode;
}

/** Each term with the way to its document and the box that accepts it. */
export const TermsConsent = ({
  termsList,
  control,
  isFormLoading,
  refOf,
  headerSlot,
}: TermsConsentProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // The whole term travels as the route's param, and TermsOfServiceScreen takes its title and urls
  // from there.
  const { navigate } = useAppNavigation();
  // Separators begin with the second term, so three terms have two.
  return termsList.map((term, index) => (
    <View key={term.version_id} testID={TestID.TermItem}>
      {index > 0 && <Separator style={styles.separator} />}
      {headerSlot && (
        <View testID={TestID.TermHeaderSlot} style={styles.header}>
          {headerSlot(term)}
        </View>
      )}
      <ChevronLink
        testID={TestID.TermLink}
        title={term.title || t('terms:title')}
        disabled={isFormLoading}
        onPress={() => navigate(ScreenName.TermsOfService, { term })}
      />
      <View ref={refOf(toFieldName(term))}>
        <ConsentBox term={term} control={control} disabled={isFormLoading} />
      </View>
    </View>
  ));
};

interface ConsentBoxProps {
  term: TermSchema;
  control: Control<Consents>;
  disabled: boolean;
}

/**
 * A component of its own, since useField is a hook and mustn't be called in a loop over a list
 * whose length may change.
 */
const ConsentBox = ({ term, control, disabled }: ConsentBoxProps) => {
  const { field, fieldState } = useField(control, toFieldName(term));
  return (
    <Checkbox
      autoHeight
      label={term.consent_request}
      checked={field.value}
      disabled={disabled}
      errorMessage={fieldState.error?.message}
      onPress={field.onChange}
    />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    separator: { marginVertical: theme.spacingS },
    // In line with the texts below.
    header: { marginHorizontal: theme.spacingXS },
  }),
);
