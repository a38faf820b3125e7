import { Alert } from '@/design_system/components';

import { AddPaymentMethodButton } from './AddPaymentMethodButton';
import { CompleteProfileButton } from './CompleteProfileButton';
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
