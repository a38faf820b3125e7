/*
 * Stands in for the packages while the driver can't buy. One notice names what is missing, and
 * beneath it comes a button for each missing thing: one leads to adding a payment method, the
 * other to the invoice details.
 */
import { useTranslation } from 'react-i18next';

import { AddInvoiceDetailsButton } from '@/auth/invoice/AddInvoiceDetailsButton';
import type { ChosenFor } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';

/**
 * `screenKey` is the route key of the screen that shows this; it goes along to the screen where a
 * payment method is added.
 */
interface TopUpAlertsProps extends Pick<ChosenFor, 'screenKey'> {
  isMethodMissing: boolean;
  isInvoiceDetailsMissing: boolean;
}

/** What a driver still needs before he can buy, and the ways there. */
export const TopUpAlerts = ({
  isMethodMissing,
  isInvoiceDetailsMissing,
  screenKey,
}: TopUpAlertsProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Expects at least one of the two to be missing: with neither, it would still name the invoice
  // details.
  const title = () => {
    if (!isMethodMissing) return t('top-up-package:invoice-details-missing');
    return isInvoiceDetailsMissing
      ? t('top-up-package:payment-method-and-invoice-details-missing')
      : t('top-up-package:payment-method-missing');
  };
  return (
    <>
      <Alert title={title()} testID="Alert" />
      {isMethodMissing && (
        <Button
          leftIcon={plus}
          testID="AddCardButton"
          onPress={() => navigate(ScreenName.AddPaymentMethod, { screenKey })}
        >
          {t('wallet:add-card-button')}
        </Button>
      )}
      {isInvoiceDetailsMissing && <AddInvoiceDetailsButton />}
    </>
  );
};
