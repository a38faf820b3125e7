/*
 * Keeps the state of the set-up flow: whether it shows, its steps and the current index. The three
 * setters each change one field and leave the others alone, so new steps don't move the index.
 * Only the reset puts all three back together.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { ScreenName } from '@/core/ScreenName';
import type { RootState } from '@/core/store';

/** All that a user may have to set up, in this order. */
export const SET_UP_STEPS = [
  ScreenName.AddPartner,
  ScreenName.UserDetails,
  ScreenName.PaymentsStack,
] as const;
/**
 * Derived from the list, so the two can't drift apart. It needs the `as const` above; without it
 * the type would be wider than these three steps.
 */
export type SetUpStep = (typeof SET_UP_STEPS)[number];

export const setShouldShowPostSignUpFlow = createAction<boolean>('setShouldShowPostSignUpFlow');
export const setStepsPostSignUpFlow = createAction<SetUpStep[]>('setStepsPostSignUpFlow');
export const setStepIndexPostSignUpFlow = createAction<number>('setStepIndexPostSignUpFlow');
export const resetPostSignUpFlow = createAction('resetPostSignUpFlow');

/** What a user has to set up before the app opens. */
const postSignUp = {
  shouldShowPostSignUpFlow: false,
  stepsPostSignUpFlow: [] as SetUpStep[],
  stepIndexPostSignUpFlow: 0,
};

export const userSetupReducer = createReducer({ postSignUp }, (builder) =>
  builder
    .addCase(setShouldShowPostSignUpFlow, (state, { payload }) => {
      // Edits an Immer draft, so the `postSignUp` constant itself stays unchanged and the reset
      // can return it again.
      state.postSignUp.shouldShowPostSignUpFlow = payload;
    })
    .addCase(setStepsPostSignUpFlow, (state, { payload }) => {
      state.postSignUp.stepsPostSignUpFlow = payload;
    })
    .addCase(setStepIndexPostSignUpFlow, (state, { payload }) => {
      state.postSignUp.stepIndexPostSignUpFlow = payload;
    })
    .addCase(resetPostSignUpFlow, () => ({ postSignUp })),
);

/**
 * The whole object is a new one after a change to any field. A component that needs a single field
 * renders less often with the selectors below.
 */
export const selectStatePostSignUpFlow = (state: RootState) => state.userSetup.postSignUp;
export const selectShouldShowPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.shouldShowPostSignUpFlow;
export const selectStepsPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.stepsPostSignUpFlow;
export const selectStepIndexPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.stepIndexPostSignUpFlow;
