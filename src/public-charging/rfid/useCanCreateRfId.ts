/*
 * Picks a single reason from the state of the profile, with missing verifications ahead of an
 * incomplete profile.
 */
import { useTranslation } from 'react-i18next';

import { useProfileStatuses } from '@/backend/profile';

/** Why the driver may not add a card yet; nothing when he may. */
export function useCanCreateRfId() {
  const { t } = useTranslation();
  const { profile, hasProfileCompleted, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  // A missing verification counts only if the profile's flag demands it.
  const needsEmail = !!profile?.flags?.no_service_if_email_not_verified && !hasEmailVerified;
  const needsPhone = !!profile?.flags?.no_service_if_phone_not_verified && !hasPhoneVerified;

  // Has to come first, or the next check would name the e-mail alone.
  if (needsEmail && needsPhone) {
    return t('verify:cannot-create-rfid-card.email-and-phone-not-verified');
  }
  if (needsEmail) return t('verify:cannot-create-rfid-card.email-not-verified');
  if (needsPhone) return t('verify:cannot-create-rfid-card.phone-not-verified');
  if (!hasProfileCompleted) return t('verify:cannot-create-rfid-card.profile-incomplete');
  return undefined;
}
