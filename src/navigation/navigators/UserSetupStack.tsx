import { DetailsScreen } from '@/auth/details/UserDetailsScreen';
import { AddPartnerScreen } from '@/auth/partners/AddPartnerScreen';
import {
  selectStepsPostSignUpFlow,
  setStepIndexPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { translateKey } from '@/translations';

import { SetUpHeader } from '../headers/SetUpHeader';
import { PaymentsStackComponent } from './PaymentsStack';
import { ScreenStack, type StackScreens } from './ScreenStack';

const steps: StackScreens = {
  AddPartner: {
    getComponent: () => AddPartnerScreen,
    title: () =>
      translateKey('add-partner:title', {
        partnerLabel: translateKey('add-partner:default-label'),
      }),
  },
  UserDetails: { getComponent: () => DetailsScreen, title: 'profile:details' },
  PaymentsStack: { getComponent: () => PaymentsStackComponent, headerShown: false },
};

/** What a driver still has to set up before the app opens. */
export const UserSetupNavigationComponent = () => {
  const dispatch = useAppDispatch();
  const due = useAppSelector(selectStepsPostSignUpFlow);
  const isDue = (name: string) => !due.length || due.includes(name as ScreenName);
  const screens = Object.fromEntries(Object.entries(steps).filter(([name]) => isDue(name)));

  // The next step counts from the one on show, also after the phone's back button.
  const keepStep = (name: ScreenName) =>
    void dispatch(setStepIndexPostSignUpFlow(due.indexOf(name)));
  return (
    <ScreenStack
      screens={screens}
      header={(props) => <SetUpHeader {...props} />}
      onShow={keepStep}
    />
  );
};
