import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { sumUp } from '@/backend/wallet';
import { Alert } from '@/design_system/components';
import type { PaymentMethodSchema, TopUpPackageSchema } from '@/platform/backend-client';
import { ConfirmationModal } from '@/shared/ConfirmationModal';
import { holdCardNumber } from '@/shared/numbers/numbers';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { useUserBalance } from './useUserBalance';

interface TopUpModalConfirmationProps {
  chosen: TopUpPackageSchema;
  payment: PaymentMethodSchema;
  /** The balance at which the package is bought by itself. */
  threshold?: number;
  title: string;
  /** The key of a text that names what is charged, and what it brings. */
  description: string;
  confirmText: string;
  isLoading: boolean;
  isReading: boolean;
  /** Nobody knows what has become of the purchase before: his balance tells him whether he wants another. */
  isInDoubt: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Names what a press will cost. */
export const TopUpModalConfirmation = ({
  chosen,
  payment,
  threshold = 0,
  description,
  isInDoubt,
  ...rest
}: TopUpModalConfirmationProps) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const balance = useUserBalance();
  const { price, currency } = chosen;
  const terms = t(description, {
    paymentMethod: holdCardNumber(payment.name),
    price: formatFieldPrice(price, currency),
    total: formatFieldPrice(sumUp(chosen), currency),
    autoTopUpTriggerAmount: formatFieldPrice(threshold, currency),
  });
  // Once he has agreed they hold: the money that comes in would change them before the sheet has gone.
  const [message, setMessage] = useState(terms);
  if (!rest.isLoading && message !== terms) setMessage(terms);

  return (
    <ConfirmationModal
      {...rest}
      isVisible
      message={message}
      cancelText={t('top-up-package:cancel_button')}
      testID="Modal"
    >
      {isInDoubt && (
        <Alert
          type="warning"
          title={t('payment-transaction-sca:waiting-for-3ds-result')}
          message={[t('wallet:balance-label'), balance?.formattedAmount].filter(Boolean).join(' ')}
        />
      )}
    </ConfirmationModal>
  );
};
