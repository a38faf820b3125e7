import { DetailsScreen } from '@/auth/details/UserDetailsScreen';
import { AddPartnerScreen } from '@/auth/partners/AddPartnerScreen';
import {
  selectStepsPostSignUpFlow,
  setStepIndexPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import type { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { translateKey } from '@/translations';

import { SetUpHeader } from '../headers/SetUpHeader';
import { PaymentsStackComponent } from './PaymentsStack';
import { ScreenStack, type StackScreens } from './ScreenStack';

const screens: StackScreens = {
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
  const steps = useAppSelector(selectStepsPostSignUpFlow);
  const due = Object.entries(screens).filter(
    ([name]) => !steps.length || steps.includes(name as ScreenName),
  );
  return (
    <ScreenStack
      screens={Object.fromEntries(due)}
      header={(props) => <SetUpHeader {...props} />}
      // The next step counts from the one on show, also after the phone's back button.
      onShow={(name) => void dispatch(setStepIndexPostSignUpFlow(steps.indexOf(name)))}
    />
  );
};
