/*
 * Shows the processor's card field with a button below it. The field reports only focus and
 * completeness, which are kept here as state; no card data passes through. The button calls
 * onSubmit, and the parent answers through isLoading and isError.
 */
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Button } from '@/design_system/components';
import { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';
import { themedStyles, useTheme } from '@/design_system/theme';
import { payments } from '@/platform/payments';

const TestID = {
  StripePaymentMethodComponent: 'StripePaymentMethodComponent',
  StripeCardField: 'StripeCardField',
  AddButton: 'AddButton',
} as const;

interface StripePaymentMethodProps {
  isLoading: boolean;
  /**
   * Puts the alert between the field and the button. Both stay in place, so the driver can correct
   * the card and press again.
   */
  isError: boolean;
  renderAlert: () => ReactNode;
  onSubmit: () => void;
  /**
   * Goes on the outer view only; the field and the button keep their fixed IDs.
   */
  testID?: string;
}

/** The card goes from the kit's field to the processor: the app never sees its number. */
export const StripePaymentMethod = ({
  isLoading,
  isError,
  renderAlert,
  onSubmit,
  testID = TestID.StripePaymentMethodComponent,
}: StripePaymentMethodProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  // Changes nothing but colours: on focus the background goes from color1 to color2 and the border
  // from color2 to color3.
  const [isFocused, setIsFocused] = useState(false);
  // Starts as false, so the button can't be pressed before the field has reported a complete card.
  const [isComplete, setIsComplete] = useState(false);

  return (
    <KeyboardAvoidingViewComponent testID={testID} style={styles.form}>
      <payments.CardField
        testID={TestID.StripeCardField}
        style={styles.field}
        look={{
          backgroundColor: isFocused ? theme.color2 : theme.color1,
          borderColor: isFocused ? theme.color3 : theme.color2,
          borderWidth: 1,
          borderRadius: theme.roundnessBorderRadius,
          fontFamily: theme.fonts.fontFamilyRegular,
          fontSize: 16,
          textColor: theme.colorTextNormal,
          placeholderColor: theme.colorTextMuted,
          textErrorColor: theme.colorDanger,
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onComplete={setIsComplete}
      />
      {isError && renderAlert()}
      <Button
        testID={TestID.AddButton}
        isLoading={isLoading}
        disabled={!isComplete}
        onPress={onSubmit}
      >
        {t('payment_methods:add')}
      </Button>
    </KeyboardAvoidingViewComponent>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    form: { gap: theme.spacingS },
    field: { height: 44 },
  }),
);
