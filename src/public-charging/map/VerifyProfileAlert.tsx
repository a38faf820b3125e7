/*
 * Shows an alert that opens the profile verification screen when pressed. It follows the statuses
 * from useProfileStatuses and so goes away by itself once both are true.
 */
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { useProfileStatuses } from '@/backend/profile';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert } from '@/design_system/components';

/** Lies over the map until the driver has proved his e-mail address and phone number. */
export const VerifyProfileAlert = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  // Both proofs are needed to hide it: a verified e-mail address with an unverified phone number
  // still shows the alert.
  if (hasEmailVerified && hasPhoneVerified) return null;

  return (
    <Pressable accessibilityRole="button" onPress={() => navigate(ScreenName.ProfileVerify)}>
      <Alert
        type="info"
        title={t('verify:verify-profile-map-alert-title')}
        message={t('verify:verify-profile-map-alert-message')}
      />
    </Pressable>
  );
};
