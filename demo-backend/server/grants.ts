/*
 * Holds a function for each type of token request, which ends in a login or throws a Failure.
 * `refresh` renews a login that exists; the others find or make an account and start a new login
 * for it. The keys serve as names too: the control builds its `token.` names from them, so a grant
 * added here can be scripted at once.
 */
import type { TokenGrant } from '@/platform/backend-client/protocol';

import type { Caller } from '../operations/Handlers';
import { Failure } from '../world/Failure';
import { addAccount, findAccount } from '../world/accounts';
import { redeemCode } from '../world/codes';
import { renewLogin, startLogin, type Login } from '../world/logins';
import { passwordFaults } from '../world/passwordFaults';
import { refuseFaults } from '../world/refuseFaults';
import { settingsOf } from '../world/settingsOf';

/**
 * Picks the requests that fit a grant type, also where one lists several types. `Any` is a
 * parameter because a condition runs over the members of a union one by one only for a type
 * parameter.
 */
type Grant<Type, Any = TokenGrant> = Any extends { grantType: infer Types }
  ? Type extends Types
    ? Any
    : never
  : never;
type Grants = { [Type in TokenGrant['grantType']]: (caller: Caller, grant: Grant<Type>) => Login };

/** Some providers' kits give the app a record, which it passes on as text. */
const accessTokenIn = (token: string): string => {
  try {
    return JSON.parse(token).accessToken;
  } catch {
    // A plain token is no JSON, so parsing throws and the text is taken as it stands.
    return token;
  }
};

const register: Grants['registration'] = ({ world }, { email, password, country, language }) => {
  const { passwordPolicy } = settingsOf(world, country).global.auth ?? {};
  // Comes before `addAccount`, so that a refused registration leaves no account behind. E-mail and
  // password are judged together, and the person hears of all faults at once.
  refuseFaults('The account was not made.', {
    email: [
      ...(/^\S+@\S+$/.test(email) ? [] : ['This is no e-mail address.']),
      ...(findAccount(world, email) ? ['This e-mail has an account already.'] : []),
    ],
    password: passwordFaults(password, passwordPolicy),
  });
  const account = addAccount(world, { email, locale: language });
  world.data.accounts[account]!.password = password;
  // A new account has agreed to nothing yet, so all versions of the terms are due.
  world.data.accounts[account]!.dueTerms = world.data.terms.map(({ version }) => version);
  return startLogin(world, account);
};

/** The ways to sign in. Wrong credentials are a 400: 401 stands for a login that is over. */
export const grants: Grants = {
  password: ({ world }, { email, password }) => {
    const account = findAccount(world, email);
    // Without the test of `password`, a request that leaves it out would match an account that has
    // none stored.
    if (!account || !password || world.data.accounts[account]!.password !== password) {
      throw new Failure(400, { message: 'The e-mail or the password is wrong.' });
    }
    return startLogin(world, account);
  },

  'login-link': ({ world }, { code }) =>
    startLogin(world, redeemCode(world, { purpose: 'login', word: code })),

  // Differs from the link only in how the code is given, as digits instead of a word; both ask for
  // the purpose `login`.
  pin: ({ world }, { code }) =>
    startLogin(world, redeemCode(world, { purpose: 'login', digits: code })),

  'ad-hoc': ({ world }) => startLogin(world, addAccount(world, { isAdHoc: true })),

  'third-party': ({ world }, { token, provider }) => {
    const accessToken = accessTokenIn(token);
    const identity = world.data.identities.find(
      (candidate) => candidate.provider === provider && candidate.token === accessToken,
    );
    // The identity knows its account by e-mail only. An unknown token and an e-mail without
    // account end in the same refusal.
    const account = identity && findAccount(world, identity.email);
    if (!account) throw new Failure(400, { message: 'This sign-in leads to no account.' });
    return startLogin(world, account);
  },

  registration: register,

  refresh: ({ world }, { refreshToken }) => {
    const login = renewLogin(world, refreshToken);
    if (!login) throw new Failure(401, { message: 'Please sign in again.' });
    return login;
  },
};
