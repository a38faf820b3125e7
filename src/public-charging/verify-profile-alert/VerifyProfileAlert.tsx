/*
 * Shows an alert that opens the verification page when pressed, and nothing once both proofs are
 * there. It follows the profile's statuses, so no one has to close it.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { useProfileStatuses } from '@/backend/profile';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert } from '@/design_system/components';

/**
 * Both sides together: a window 390 wide leaves 330 for the alert.
 */
const MARGINS = 60;

/** Lies over the map until the driver has proved his e-mail address and phone number. */
export const VerifyProfileAlert = () => {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { navigate } = useAppNavigation();
  const { hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (hasEmailVerified && hasPhoneVerified) return null;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigate(ScreenName.ProfileVerify)}
      style={[styles.alert, { width: width - MARGINS }]}
    >
      <Alert
        type="info"
        title={t('verify:verify-profile-map-alert-title')}
        message={t('verify:verify-profile-map-alert-message')}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({ alert: { zIndex: 1 } });
