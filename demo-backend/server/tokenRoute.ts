import type { Request, Response } from 'express';

import type { OAuth2Token, TokenRequest } from '@/platform/backend-client/protocol';

import type { Caller } from '../operations/Handlers';
import { sendCodeIfDue } from '../operations/verificationCodes';
import { isKnownClient } from '../operator';
import { Failure } from '../world/Failure';
import type { Login } from '../world/logins';
import type { Demo } from './Demo';
import { callerOf } from './callerOf';
import { grants } from './grants';
import { respond } from './respond';

const grantToken = (caller: Caller, request: TokenRequest): OAuth2Token => {
  const { clientId, clientSecret, grantType } = request;
  if (!isKnownClient(clientId, clientSecret) || !Object.hasOwn(grants, grantType)) {
    throw new Failure(400, { message: 'This app may not sign in.' });
  }
  const grant = grants[grantType] as (caller: Caller, request: TokenRequest) => Login;
  const { account: accountKey, accessToken, refreshToken } = grant(caller, request);
  if (grantType !== 'refresh') {
    const account = caller.world.data.accounts[accountKey]!;
    sendCodeIfDue({ ...caller, account, accountKey }, 'email');
    sendCodeIfDue({ ...caller, account, accountKey }, 'phone');
  }
  return { accessToken, refreshToken };
};

/** Logged and scripted as "token." and the grant's type. */
export const tokenRoute = (demo: Demo) => async (request: Request, response: Response) => {
  const caller = callerOf(demo, request);
  await respond(request, response, caller, {
    operation: `token.${request.body?.grantType}`,
    args: [request.body],
    handle: () => grantToken(caller, request.body ?? {}),
  });
};
