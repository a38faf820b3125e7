/*
 * Stacks the payment method screens, starting with the list, under a header that follows the
 * set-up flag in the store.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';

import { SectionHeader } from '../headers/SectionHeader';
import { SetUpHeader } from '../headers/SetUpHeader';
import { ScreenStack } from './ScreenStack';
import { AddPaymentMethod, PaymentMethods, ProfileVerify } from './sharedScreens';

const screens = { PaymentMethods, AddPaymentMethod, ProfileVerify };

export const PaymentsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <PaymentsHeader {...props} />} />
);

const PaymentsHeader = (props: NativeStackHeaderProps) => {
  // Read through a subscription, so the header changes in place once the flag is cleared.
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);
  // ProfileVerify keeps the section header even during the set-up.
  return isSettingUp && props.route.name !== ScreenName.ProfileVerify ? (
    <SetUpHeader {...props} />
  ) : (
    <SectionHeader {...props} home={ScreenName.PaymentMethods} />
  );
};
