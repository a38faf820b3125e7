import { useTranslation } from 'react-i18next';

import type { ChosenFor } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button } from '@/design_system/components';
import { plus } from '@/design_system/icons';

import { CompleteProfileButton } from './CompleteProfileButton';
import { PaymentMethodsContainerTestID } from './PaymentMethodsContainerTestID';
import { useCanAddPaymentMethod } from './useCanAddPaymentMethod';

/** The way to a new payment method, or to what the operator wants before it. */
export const AddPaymentMethodSection = (chosenFor: ChosenFor) => {
  const { canAddPaymentMethod, cannotAddPaymentMethodMessage } = useCanAddPaymentMethod();
  if (canAddPaymentMethod) return <AddPaymentMethodButton {...chosenFor} />;
  return (
    <>
      <Alert type="warning" title={cannotAddPaymentMethodMessage} />
      <CompleteProfileButton />
    </>
  );
};

/** The new card pays for what it is chosen for, if anything. */
export const AddPaymentMethodButton = (chosenFor: ChosenFor) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <Button
      leftIcon={plus}
      testID={PaymentMethodsContainerTestID.ADD_METHOD_BUTTON}
      onPress={() => navigate(ScreenName.AddPaymentMethod, chosenFor)}
    >
      {t('payment_methods:add')}
    </Button>
  );
};
