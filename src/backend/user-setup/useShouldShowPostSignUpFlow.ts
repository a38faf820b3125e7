import { useRef } from 'react';

import { onlyData } from '@/core/api';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useGetSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch } from '@/core/store';
import type { PaymentMethodSchema, ProfileSchema } from '@/platform/backend-client';

import { useGetPaymentSettingsQuery } from '../payments/PaymentsEndpoints';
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

/** Decides once, for the component that asks, whether the user has something to set up first. */
export function useShouldShowPostSignUpFlow() {
  const dispatch = useAppDispatch();
  const { operatorCountry, isOperatorCountryNotSelected } = useOperatorSetup();
  const country = operatorCountry ?? undefined;
  const { data: settings } = useGetSettingsQuery(country, { selectFromResult: onlyData });
  const { data: payments } = useGetPaymentSettingsQuery(country, {
    skip: isOperatorCountryNotSelected,
    selectFromResult: onlyData,
  });
  const hasChecked = useRef(false);

  const checkShouldShowPostSignUpFlow = (
    isAuthenticated: boolean,
    profile: ProfileSchema,
    paymentMethods: PaymentMethodSchema[],
    type: TypePostSignUp = TypePostSignUp.Usage,
  ) => {
    if (!isAuthenticated || hasChecked.current) return;
    hasChecked.current = true;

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
    const isLeft: Record<SetUpStep, boolean> = {
      AddPartner: shouldSetUpPartner(profile),
      UserDetails: !isCompleted,
      PaymentsStack: isPaymentLeft,
    };
    const steps = SET_UP_STEPS.filter((step) => isLeft[step]);
    if (!steps.length) return;
    dispatch(setStepsPostSignUpFlow(steps));
    dispatch(setShouldShowPostSignUpFlow(true));
  };

  return { checkShouldShowPostSignUpFlow };
}
