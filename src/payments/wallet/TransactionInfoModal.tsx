/*
 * Shows one text in a modal that is visible exactly while the text isn't empty.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { circleCheckSolid } from '@/design_system/icons';
import { MessageModal } from '@/shared/MessageModal';

interface TransactionInfoModalProps {
  /** Shown while there is any. */
  description: string;
  /**
   * Has to empty `description`, since nothing else hides the modal: the component keeps no state
   * of its own. The modal and its button both call it.
   */
  onClose: () => void;
}

/** What the operator says about an operation on the balance. */
export const TransactionInfoModal = ({ description, onClose }: TransactionInfoModalProps) => {
  const { t } = useTranslation();
  return (
    <MessageModal
      isVisible={!!description}
      title={t('wallet:transaction-info-title')}
      message={description}
      onClose={onClose}
    >
      <Button type="secondary" leftIcon={circleCheckSolid} onPress={onClose}>
        {t('wallet:got-it-button')}
      </Button>
    </MessageModal>
  );
};
