import { useTranslation } from 'react-i18next';

import { useProfileStatuses } from '@/backend/profile';
import { LimitChargingWhenProfileIncompleteEnum } from '@/platform/backend-client';

const { AllCharging, PublicChargingOnly } = LimitChargingWhenProfileIncompleteEnum;
const STOPS_PUBLIC_CHARGING = new Set<unknown>([AllCharging, PublicChargingOnly]);

/** What the operator wants of the driver's profile before he may charge. */
export function useProfileVerificationErrors() {
  const { t } = useTranslation();
  const { profile, hasProfileCompleted, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const { fields, flags } = profile ?? {};

  if (
    STOPS_PUBLIC_CHARGING.has(fields?.limitChargingWhenProfileIncomplete) &&
    !hasProfileCompleted
  ) {
    return t('verify:cannot-start-charging.incomplete');
  }
  if (flags?.no_service_if_email_not_verified && !hasEmailVerified) {
    return t('verify:cannot-start-charging.email-not-verified');
  }
  if (flags?.no_service_if_phone_not_verified && !hasPhoneVerified) {
    return t('verify:cannot-start-charging.phone-not-verified');
  }
  return undefined;
}
