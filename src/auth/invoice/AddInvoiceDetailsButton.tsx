/*
 * Leads to the invoice details screen from a button with a plus; it only navigates, and neither
 * loads nor checks whether details exist already.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';

export const AddInvoiceDetailsButton = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <Button leftIcon={plus} onPress={() => navigate(ScreenName.UserInvoice)}>
      {t('wallet:add-card-invoice-details-button')}
    </Button>
  );
};
