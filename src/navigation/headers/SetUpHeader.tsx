import { resetPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { useAppDispatch } from '@/core/store';
import { xmark } from '@/design_system/icons';

import { HeaderTitleBack, type HeaderProps } from './HeaderTitleBack';

/** While a new account is set up: its cross ends that, whatever is left to do. */
export const SetUpHeader = ({ options, route }: HeaderProps) => {
  const dispatch = useAppDispatch();
  const endSetUp = () => void dispatch(resetPostSignUpFlow());
  return <HeaderTitleBack options={options} route={route} icon={xmark} onBackPress={endSetUp} />;
};
