import { useTranslation } from 'react-i18next';

import { PaymentStoreTypes } from '@/backend/payments';
import { useSessionPaymentMethod } from '@/payments/payment-choice/useSessionPaymentMethod';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { ChosenPaymentMethod } from '@/payments/payment-choice/ChosenPaymentMethod';

const forCards = { skipBalance: true, type: PaymentStoreTypes.RFID };

/** What pays for charges with the card that is being edited or added. */
export const useTagPayment = () => useSessionPaymentMethod(forCards);

/** Shows it, and leads to another choice. */
export const TagPayment = ({ disabled }: { disabled?: boolean }) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const payment = useTagPayment();
  return (
    <ChosenPaymentMethod
      hint={t('session:start.payment-method-label')}
      method={payment.paymentId ? payment : undefined}
      disabled={disabled}
      onChange={() =>
        navigate(ScreenName.PaymentSessionMethods, { presentationMode: 'modal', ...forCards })
      }
    />
  );
};
