/*
 * Puts the question before a removal, with the method's name in it, into the shared confirmation
 * modal. It keeps no state and closes nothing itself: visibility, closing and test ID pass
 * straight through, so the caller has to hide it after a confirmation.
 */
import { useTranslation } from 'react-i18next';

import { ConfirmationModal } from '@/shared/ConfirmationModal';

interface DeletePaymentMethodModalProps {
  isVisible: boolean;
  onClose: () => void;
  onDeleteConfirm: () => void;
  methodName: string;
  testID?: string;
}

export const DeletePaymentMethodModal = ({
  onDeleteConfirm,
  methodName,
  ...rest
}: DeletePaymentMethodModalProps) => {
  const { t } = useTranslation();
  return (
    <ConfirmationModal
      {...rest}
      title={t('payment_methods:remove_title')}
      message={t('payment_methods:remove_prompt', { payment_name: methodName })}
      confirmText={t('payment_methods:remove_prompt_confirm')}
      cancelText={t('payment_methods:remove_prompt_cancel')}
      onConfirm={onDeleteConfirm}
    />
  );
};
