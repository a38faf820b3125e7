/*
 * Picks the corporate methods out of the full list and shows their names as plain rows with no
 * press handler. The caller can pass the list unfiltered, and before it has loaded.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Item, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { PaymentMethodTypeEnum, type PaymentMethodSchema } from '@/platform/backend-client';

/** What the driver's company pays with: he can neither choose nor remove it. */
export const OtherPaymentMethods = ({
  paymentMethods,
}: {
  paymentMethods?: PaymentMethodSchema[];
}) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const corporate = paymentMethods?.filter(({ type }) => type === PaymentMethodTypeEnum.Corporate);
  // Covers a missing list as well as an empty result: two cards and no corporate method give a
  // length of 0, and no heading is left standing over nothing.
  if (!corporate?.length) return null;

  return (
    <View style={styles.section}>
      <Typography type="h1">{t('payment_methods:other_payment_methods_title')}</Typography>
      {corporate.map(({ id, name }) => (
        <Item key={id} size="L" title={name} />
      ))}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ section: { gap: theme.spacingXS, marginTop: theme.spacingS } }),
);
