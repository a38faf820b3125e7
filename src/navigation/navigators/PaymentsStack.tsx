import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import {
  resetPostSignUpFlow,
  selectShouldShowPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { xmark } from '@/design_system/icons';

import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack } from './ScreenStack';
import { AddPaymentMethod, PaymentMethods } from './sharedScreens';

const screens = { PaymentMethods, AddPaymentMethod };

export const PaymentsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <PaymentsHeader {...props} />} />
);

/** While a new account is set up, its button ends that. */
const PaymentsHeader = (props: NativeStackHeaderProps) => {
  const dispatch = useAppDispatch();
  const isSettingUp = useAppSelector(selectShouldShowPostSignUpFlow);
  if (!isSettingUp) return <SectionHeader {...props} home={ScreenName.PaymentMethods} />;
  return (
    <HeaderTitleBack
      options={props.options}
      route={props.route}
      icon={xmark}
      onBackPress={() => dispatch(resetPostSignUpFlow())}
    />
  );
};
