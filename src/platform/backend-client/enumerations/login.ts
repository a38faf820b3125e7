/*
 * Lists the strings for login grants, login providers and the ways an account authenticates, each
 * as a value and a type of one name.
 */
import type { ValueOf } from './values';

export const LoginGrantTypeEnum = {
  Password: 'password',
  ClientCredentials: 'client_credentials',
  ThirdParty: 'third-party',
  AdHoc: 'ad-hoc',
  LoginLink: 'login-link',
  Pin: 'pin',
} as const;
export type LoginGrantTypeEnum = ValueOf<typeof LoginGrantTypeEnum>;

export const LoginTypeEnum = {
  Facebook: 'facebook',
  Google: 'google',
  Vask: 'vask',
  Auth0: 'auth0',
  Apple: 'apple',
} as const;
export type LoginTypeEnum = ValueOf<typeof LoginTypeEnum>;

/**
 * Uses underscores, so its 'login_link' doesn't match the grant type 'login-link'.
 */
export const AuthenticationType = {
  None: 'none',
  Sso: 'sso',
  LoginLink: 'login_link',
  LoginLinkAndPassword: 'login_link_and_password',
} as const;
export type AuthenticationType = ValueOf<typeof AuthenticationType>;

export const SsoTypeEnum = {
  Vask: 'vask',
  Auth0: 'auth0',
} as const;
export type SsoTypeEnum = ValueOf<typeof SsoTypeEnum>;
