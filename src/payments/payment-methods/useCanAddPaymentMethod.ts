/*
 * Weighs the profile's flags against its completion and verification to tell whether a payment
 * method may be added, and brings the text to show if not.
 */
import { useTranslation } from 'react-i18next';

import { useProfileStatuses } from '@/backend/profile';
import { checkCanAddPaymentMethod } from '@/backend/user-setup/userSetupRules';

/** Some operators want a complete and verified account first. */
export function useCanAddPaymentMethod() {
  const { t } = useTranslation();
  const { profile, hasProfileCompleted, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  // The message is put together whatever the answer is, so its presence means nothing: callers
  // have to look at `canAddPaymentMethod` first.
  return {
    canAddPaymentMethod: checkCanAddPaymentMethod(
      profile?.flags,
      hasProfileCompleted,
      hasEmailVerified,
      hasPhoneVerified,
    ),
    cannotAddPaymentMethodMessage: [
      t('verify:cannot-add-payment-method-title'),
      t('verify:cannot-add-payment-method-message'),
    ].join(' '),
  };
}
