import type { Middleware } from '@reduxjs/toolkit';

import { Paths, RequestError } from '@/platform/backend-client';

import { getResponseStatus } from '../api';
import { AuthenticationService } from '../authentication/AuthenticationService';
import type { AppDispatch } from '../store';
import { endRefusedLogin } from './endRefusedLogin';

const UNAUTHORISED = 401;

/** A refused sign-in says nothing about the login that is stored. */
const isSignIn = (failure: unknown) =>
  failure instanceof RequestError && failure.config.url === Paths.token;

const isUserTokenExpired = ({ payload }: { payload?: unknown }) =>
  getResponseStatus(payload) === UNAUTHORISED &&
  !isSignIn(payload) &&
  AuthenticationService.getAuthToken() !== null;

/** Signs the user out when the backend refuses the stored login. */
export const rtkQueryErrorMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (isUserTokenExpired(action as object)) (dispatch as AppDispatch)(endRefusedLogin());
    return next(action);
  };
