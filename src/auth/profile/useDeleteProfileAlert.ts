/*
 * Asks through the platform's alert whether the account shall go; the deletion starts from its
 * confirm button. A failure ends in an error toast, while a success shows nothing here.
 */
import { useTranslation } from 'react-i18next';

import { useDeleteProfileMutation } from '@/backend/profile';
import { useToast } from '@/design_system/components';
import { showAlert } from '@/platform/alert';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

/** Removes the account once the driver has confirmed it. Then the app shows the sign-in. */
export function useDeleteProfileAlert() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [deleteProfile, { isLoading }] = useDeleteProfileMutation();

  const remove = async () => {
    // The mutation hands a failure back as `error` instead of throwing, so no try is needed.
    const { error } = await deleteProfile();
    const message = getFailureMessage(error, t('profile:remove.failed'));
    // Without a message there is nothing to tell.
    if (message) showErrorToast(message);
  };
  const openDeleteAccountAlert = () =>
    showAlert(t('profile:remove.header'), t('profile:remove.text'), [
      { text: t('profile:remove.ok'), style: 'destructive', onPress: () => void remove() },
      { text: t('profile:remove.cancel'), style: 'cancel' },
    ]);
  return { isProfileDeleteLoading: isLoading, openDeleteAccountAlert };
}
