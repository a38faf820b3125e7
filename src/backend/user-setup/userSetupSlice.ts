import { createAction, createReducer } from '@reduxjs/toolkit';

import type { ScreenName } from '@/core/ScreenName';
import type { RootState } from '@/core/store';

export const setShouldShowPostSignUpFlow = createAction<boolean>('setShouldShowPostSignUpFlow');
export const setStepsPostSignUpFlow = createAction<ScreenName[]>('setStepsPostSignUpFlow');
export const setStepIndexPostSignUpFlow = createAction<number>('setStepIndexPostSignUpFlow');
export const resetPostSignUpFlow = createAction('resetPostSignUpFlow');

/** What a user has to set up before the app opens. */
const postSignUp = {
  shouldShowPostSignUpFlow: false,
  stepsPostSignUpFlow: [] as ScreenName[],
  stepIndexPostSignUpFlow: 0,
};

export const userSetupReducer = createReducer({ postSignUp }, (builder) =>
  builder
    .addCase(setShouldShowPostSignUpFlow, (state, { payload }) => {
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

export const selectStatePostSignUpFlow = (state: RootState) => state.userSetup.postSignUp;
export const selectShouldShowPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.shouldShowPostSignUpFlow;
export const selectStepsPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.stepsPostSignUpFlow;
export const selectStepIndexPostSignUpFlow = (state: RootState) =>
  state.userSetup.postSignUp.stepIndexPostSignUpFlow;
