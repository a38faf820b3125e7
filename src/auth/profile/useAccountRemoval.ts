import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useDeleteProfileMutation } from '@/backend/profile';
import { useToast } from '@/design_system/components';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

/** Removes the account once the driver has confirmed it. Then the app shows the sign-in. */
export function useAccountRemoval() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [deleteProfile, { isLoading }] = useDeleteProfileMutation();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  const remove = async () => {
    close();
    const { error } = await deleteProfile();
    const message = getFailureMessage(error, t('profile:remove.failed'));
    if (message) showErrorToast(message);
  };
  return {
    isRemoving: isLoading,
    ask: () => setIsAsking(true),
    /** A sheet goes with the login. The phone's own dialog would stay, and ask the next driver. */
    question: {
      isVisible: isAsking,
      title: t('profile:remove.header'),
      message: t('profile:remove.text'),
      confirmText: t('profile:remove.ok'),
      cancelText: t('profile:remove.cancel'),
      onConfirm: () => void remove(),
      onClose: close,
    },
  };
}
