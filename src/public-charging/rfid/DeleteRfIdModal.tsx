import { useTranslation } from 'react-i18next';

import { Alert, Button } from '@/design_system/components';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { MessageModal } from '@/shared/MessageModal';

interface DeleteRfIdModalProps {
  isVisible: boolean;
  isLoading: boolean;
  /** Why the last try has failed. */
  failure?: string;
  onClose: () => void;
  onDeleteConfirm: () => void;
}

export const DeleteRfIdModal = ({
  isVisible,
  isLoading,
  failure,
  onClose,
  onDeleteConfirm,
}: DeleteRfIdModalProps) => {
  const { t } = useTranslation();
  const title = t('rfids:delete-confirm-title');
  return (
    <MessageModal
      title={title}
      titleType="h2"
      message={t('rfids:delete-confirm-descr')}
      {...{ isVisible, onClose }}
    >
      {failure && <Alert type="danger" title={t('rfids:titles.error')} message={failure} />}
      <Button leftIcon={circleCheckSolid} isLoading={isLoading} onPress={onDeleteConfirm}>
        {title}
      </Button>
      <Button type="secondary" leftIcon={circleXmarkSolid} onPress={onClose}>
        {t('rfids:cancel-button')}
      </Button>
    </MessageModal>
  );
};
