/*
 * Shows the price of a charge, what paid for it and, where a tax is named, a line about that tax.
 * The values come in as props: formatFieldPrice turns the amount and its currency into text,
 * paymentData fills the second figure, and getTaxNote decides whether there is a tax line at all.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Icon, ItemsGroup, Typography } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { getCreditCardImage } from '@/payments/card-pictures/getCreditCardImage';
import type { ChargingSessionSchema } from '@/platform/backend-client';
import { Figure, Figures } from '@/shared/Figures';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { getTaxNote } from './summaryTexts';
import type { PaymentData } from './usePaymentData';

interface AmountPaidViewProps extends Pick<
  ChargingSessionSchema,
  'totalAmount' | 'currency' | 'taxName'
> {
  /**
   * Without a name no payment figure is drawn. The type picks the picture, and isNext picks which
   * of two labels stands below the name.
   */
  paymentData: PaymentData;
  /**
   * Hides the payment figure only; the amount stays.
   */
  isTariffFree: boolean;
}

/** What the charge has cost and what paid for it. */
export const AmountPaidView = ({
  totalAmount,
  currency,
  taxName,
  paymentData,
  isTariffFree,
}: AmountPaidViewProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // Undefined without a tax name, which drops the line at the bottom.
  const taxNote = getTaxNote(t, taxName);
  // A totalAmount of null or undefined is formatted as 0, so the first figure has a number in any
  // case.
  return (
    <View style={styles.view}>
      <ItemsGroup>
        <Figures>
          <Figure
            leftElement={<Icon icon={coins} size="M" />}
            title={formatFieldPrice(totalAmount ?? 0, currency)}
            description={t('session:summary.state-periods.amount')}
          />
          {!isTariffFree && !!paymentData.name && (
            <Figure
              leftElement={getCreditCardImage(paymentData.type)}
              title={paymentData.name}
              description={
                paymentData.isNext
                  ? t('pay-for-session:payment-method')
                  : t('session:summary.payment-method')
              }
            />
          )}
        </Figures>
      </ItemsGroup>
      {taxNote && (
        <Typography type="bodySmall" bold>
          {taxNote}
        </Typography>
      )}
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ view: { gap: theme.spacingXS } }));
