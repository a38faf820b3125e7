/*
 * Shows the set-up steps that are due as one stack, in the order in which the store lists them.
 * The steps record holds the screen for each possible step, and the names from the store pick from
 * it. Whenever a screen comes on show, its position in the due list is written back to the store.
 */
import { DetailsScreen } from '@/auth/details/UserDetailsScreen';
import { AddPartnerScreen } from '@/auth/partners/AddPartnerScreen';
import {
  selectStepsPostSignUpFlow,
  SET_UP_STEPS,
  setStepIndexPostSignUpFlow,
  type SetUpStep,
} from '@/backend/user-setup/userSetupSlice';
import type { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { translateKey } from '@/translations';

import { SetUpHeader } from '../headers/SetUpHeader';
import { PaymentsStackComponent } from './PaymentsStack';
import { ScreenStack, type StackScreens } from './ScreenStack';

const steps: Required<Pick<StackScreens, SetUpStep>> = {
  AddPartner: {
    getComponent: () => AddPartnerScreen,
    // A function, because the title has a text of its own to fill in; both lookups run when the
    // title is asked for, not when the module loads.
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
  // A navigator without screens throws, so an empty list falls back on SET_UP_STEPS.
  const names = due.length ? due : SET_UP_STEPS;
  const screens = Object.fromEntries(names.map((name) => [name, steps[name]]));

  // The next step counts from the one on show, also after the phone's back button.
  const keepStep = (name: ScreenName) =>
    void dispatch(setStepIndexPostSignUpFlow(due.findIndex((step) => step === name)));
  // With AddPartner, UserDetails and PaymentsStack due, showing UserDetails stores index 1, and
  // going back to AddPartner stores 0.
  return (
    <ScreenStack
      screens={screens}
      header={(props) => <SetUpHeader {...props} />}
      onShow={keepStep}
    />
  );
};
