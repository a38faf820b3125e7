/*
 * Turns a request into the caller that operations and pages work for: the bearer token leads to a
 * login, the login to an account, and without an account the caller is `nobody`.
 */
import type { Request } from 'express';

import { HeaderNames } from '@/platform/backend-client/protocol';

import type { Caller } from '../operations/Handlers';
import { nobody } from '../world/accounts';
import { findLogin } from '../world/logins';
import type { Demo } from './Demo';

export const callerOf = ({ world, live }: Demo, request: Request): Caller => {
  const { translations } = world.data.settings.global;
  const token = request.get(HeaderNames.authorization)?.replace(/^Bearer /, '');
  const login = findLogin(world, token);
  // A login whose account is gone counts as no login, so login, account and key agree in what is
  // returned.
  const account = login && world.data.accounts[login.account];
  return {
    world,
    live,
    login: account && login,
    account: account ?? nobody,
    accountKey: account ? login.account : '',
    language:
      request.acceptsLanguages(translations.enabledLanguages) || translations.defaultLanguage,
    country: request.get(HeaderNames.country),
    deviceId: request.get(HeaderNames.deviceId),
  };
};
