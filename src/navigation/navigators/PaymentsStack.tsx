import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { selectShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';

import { SectionHeader } from '../headers/SectionHeader';
import { SetUpHeader } from '../headers/SetUpHeader';
import { ScreenStack } from './ScreenStack';
import { AddPaymentMethod, PaymentMethods } from './sharedScreens';

const screens = { PaymentMethods, AddPaymentMethod };

export const PaymentsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <PaymentsHeader {...props} />} />
);

const PaymentsHeader = (props: NativeStackHeaderProps) =>
  useAppSelector(selectShouldShowPostSignUpFlow) ? (
    <SetUpHeader {...props} />
  ) : (
    <SectionHeader {...props} home={ScreenName.PaymentMethods} />
  );
