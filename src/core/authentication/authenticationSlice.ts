/*
 * Holds who is using the app: a signed-in driver, a guest who is charging, or somebody who went on
 * without signing in. Each field is paired with one action in the reducer, and nothing here keeps
 * the fields consistent with each other. Whoever dispatches must send together what belongs
 * together, as AuthenticationService does with the provider and the guest flag.
 */
import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '../store';
import { createFieldReducer } from '../store/createFieldReducer';

interface AuthenticationState {
  /**
   * A guest doesn't count here. Reads for drivers alone ask for this flag, while selectHasUser
   * also accepts isAdHoc.
   */
  isAuthenticated: boolean;
  /** The driver went on without signing in. */
  isAuthenticationSkipped: boolean;
  /** The login is older than this run. */
  isAlreadyAuthenticated: boolean;
  /** A guest is charging. */
  isAdHoc: boolean;
  ssoInProgress: boolean;
  /** How the user signed in. */
  provider: string | null;
}

export const setIsAuthenticated = createAction<boolean>('setIsAuthenticated');
export const setIsAuthenticationSkipped = createAction<boolean>('setIsAuthenticationSkipped');
export const setIsAlreadyAuthenticated = createAction<boolean>('setIsAlreadyAuthenticated');
export const setIsAdHoc = createAction<boolean>('setIsAdHoc');
export const setSsoInProgress = createAction<boolean>('setSsoInProgress');
/**
 * Takes null for a guest's login, which has no provider.
 */
export const setProvider = createAction<string | null>('setProvider');

const initialState: AuthenticationState = {
  isAuthenticated: false,
  isAuthenticationSkipped: false,
  isAlreadyAuthenticated: false,
  isAdHoc: false,
  ssoInProgress: false,
  provider: null,
};

/**
 * The first state is made of constants and reads nothing from storage, so a stored provider or
 * guest flag has to be dispatched to show up here.
 */
export const authenticationReducer = createFieldReducer(() => initialState, {
  isAuthenticated: setIsAuthenticated,
  isAuthenticationSkipped: setIsAuthenticationSkipped,
  isAlreadyAuthenticated: setIsAlreadyAuthenticated,
  isAdHoc: setIsAdHoc,
  ssoInProgress: setSsoInProgress,
  provider: setProvider,
});

export const selectIsAuthenticated = (state: RootState) => state.authentication.isAuthenticated;
export const selectIsAuthenticationSkipped = (state: RootState) =>
  state.authentication.isAuthenticationSkipped;
export const selectIsAlreadyAuthenticated = (state: RootState) =>
  state.authentication.isAlreadyAuthenticated;
export const selectIsAdHoc = (state: RootState) => state.authentication.isAdHoc;
/** Who may have a charge: a signed-in driver or a guest. */
export const selectHasUser = (state: RootState) =>
  selectIsAuthenticated(state) || selectIsAdHoc(state);
export const selectSsoInProgress = (state: RootState) => state.authentication.ssoInProgress;
export const selectProvider = (state: RootState) => state.authentication.provider;
