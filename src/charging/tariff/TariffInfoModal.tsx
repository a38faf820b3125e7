/*
 * Wraps TariffInfo in a modal with the link as its main button. Visibility belongs to the owner,
 * who must react to onClose, whether it comes from the modal itself or from a press on the
 * backdrop.
 */
import { useTranslation } from 'react-i18next';

import { Modal } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';

import { TariffInfo } from './TariffInfo';

interface TariffInfoModalProps {
  isVisible: boolean;
  evseTariffId?: Identifier | null;
  onClose: () => void;
}

export const TariffInfoModal = ({ isVisible, evseTariffId, onClose }: TariffInfoModalProps) => {
  const { t } = useTranslation();
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      aria-label={t('session:start.pricing.additional-information')}
    >
      <TariffInfo evseTariffId={evseTariffId} isLearnMoreButton />
    </Modal>
  );
};
