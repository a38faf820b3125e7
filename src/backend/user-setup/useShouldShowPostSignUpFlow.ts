/*
 * Works out which set-up steps a user has left and, if there are any, stores them and opens the
 * flow. The profile and payment methods are passed in, while the settings come from the cache.
 * Nothing is fetched here, so settings that have not been read yet count as undefined. The hook
 * wraps the thunk so that a component runs it once at most.
 */
import { useRef } from 'react';

import { selectOperatorCountry } from '@/core/operator-setup/operatorSetupSlice';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch, type AppDispatch, type RootState } from '@/core/store';
import type { PaymentMethodSchema, ProfileSchema } from '@/platform/backend-client';

import { PaymentsEndpoints } from '../payments/PaymentsEndpoints';
import {
  checkIfHasPaymentMethod,
  checkIfProfileCompleted,
  shouldSetUpPartner,
  TypePostSignUp,
} from './userSetupRules';
import {
  SET_UP_STEPS,
  setShouldShowPostSignUpFlow,
  setStepsPostSignUpFlow,
  type SetUpStep,
} from './userSetupSlice';

const { getSettings } = SettingsEndpoints.endpoints;
const { getPaymentSettings } = PaymentsEndpoints.endpoints;

/** Leads a user who has something to set up there first, as the operator wants it now. */
export const decideSetUp =
  (
    profile: ProfileSchema,
    paymentMethods: PaymentMethodSchema[],
    type: TypePostSignUp = TypePostSignUp.Usage,
  ) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    // The cache key is made from this argument, so it has to equal the one the settings were
    // queried with.
    const country = selectOperatorCountry(getState()) ?? undefined;
    const { data: settings } = getSettings.select(country)(getState());
    const { data: payments } = getPaymentSettings.select(country)(getState());

    // Comes first because the payment rule needs it: an incomplete profile can hold back the
    // payment step.
    const isCompleted = checkIfProfileCompleted(profile, settings?.countryList);
    const hasPaymentMethod = checkIfHasPaymentMethod(
      profile,
      paymentMethods,
      settings?.features?.payments?.isBalanceEnabled,
      payments?.strategy,
      type,
      isCompleted,
    );
    // Without a processor nobody can add one.
    const isPaymentLeft = !hasPaymentMethod && (!payments || !!payments.paymentProcessor);
    // The `Record` type asks for an entry per step, so a step added to `SET_UP_STEPS` won't
    // compile until it is decided here.
    const isLeft: Record<SetUpStep, boolean> = {
      AddPartner: shouldSetUpPartner(profile),
      UserDetails: !isCompleted,
      PaymentsStack: isPaymentLeft,
    };
    // Filtering keeps the order of `SET_UP_STEPS`, whichever steps drop out.
    const steps = SET_UP_STEPS.filter((step) => isLeft[step]);
    if (!steps.length) return;
    // The steps go in before the flow is shown, so nobody sees it open with an outdated list.
    dispatch(setStepsPostSignUpFlow(steps));
    dispatch(setShouldShowPostSignUpFlow(true));
  };

/** Does so once, for the component that asks. */
export function useShouldShowPostSignUpFlow() {
  const dispatch = useAppDispatch();
  // A ref outlasts renders and causes none when it changes.
  const hasChecked = useRef(false);

  const checkShouldShowPostSignUpFlow = (
    isAuthenticated: boolean,
    ...found: Parameters<typeof decideSetUp>
  ) => {
    // A call before sign-in returns without using up the one check.
    if (!isAuthenticated || hasChecked.current) return;
    hasChecked.current = true;
    dispatch(decideSetUp(...found));
  };

  return { checkShouldShowPostSignUpFlow };
}
