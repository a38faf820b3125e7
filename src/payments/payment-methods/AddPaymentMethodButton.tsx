/*
 * Opens the screen for a new payment method without any parameters, so this button says nothing of
 * what the method is for. The button of the same name in `AddPaymentMethodSection` passes that
 * along.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';

import { PaymentMethodsContainerTestID } from './PaymentMethodsContainerTestID';

export const AddPaymentMethodButton = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <Button
      leftIcon={plus}
      testID={PaymentMethodsContainerTestID.ADD_METHOD_BUTTON}
      onPress={() => navigate(ScreenName.AddPaymentMethod)}
    >
      {t('payment_methods:add')}
    </Button>
  );
};
