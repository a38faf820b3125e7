import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Alert } from '@/design_system/components';
import { ConfirmationModal } from '@/shared/ConfirmationModal';

import { useUserBalance } from './useUserBalance';

interface TopUpModalConfirmationProps {
  title: string;
  /** Name what is charged, and what it brings. */
  terms: string;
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
  terms,
  isInDoubt,
  ...rest
}: TopUpModalConfirmationProps) => {
  const { t } = useTranslation();
  const balance = useUserBalance();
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
