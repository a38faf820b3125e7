import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';
import { useAppNavigation } from '@/shared';

export const AddInvoiceDetailsButton = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <Button leftIcon={plus} onPress={() => navigate(ScreenName.UserInvoice)}>
      {t('wallet:add-card-invoice-details-button')}
    </Button>
  );
};
