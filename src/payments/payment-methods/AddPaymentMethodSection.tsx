import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';

import { CompleteProfileButton } from './CompleteProfileButton';
import { PaymentMethodsContainerTestID } from './PaymentMethodsContainerTestID';
import { useCanAddPaymentMethod } from './useCanAddPaymentMethod';

/** The way to a new payment method, or to what the operator wants before it. */
export const AddPaymentMethodSection = () => {
  const { canAddPaymentMethod, cannotAddPaymentMethodMessage } = useCanAddPaymentMethod();
  if (canAddPaymentMethod) return <AddPaymentMethodButton />;
  return (
    <>
      <Alert type="warning" title={cannotAddPaymentMethodMessage} />
      <CompleteProfileButton />
    </>
  );
};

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
