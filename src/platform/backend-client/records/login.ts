/*
 * Describes the ways to sign in and the bodies of the password requests. Each set of codes is a
 * constant object with a type of the same name, so one import serves as value and as type. In the
 * settings, `loginType` picks the way, but nothing ties the optional details to it, so check them
 * before use.
 */
import type { Coded, ValueOf } from './common';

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
 * Spelled with underscores: `login_link` here is not equal to the grant type `login-link`.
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

export type LoginAndSignupSettingSchema = {
  loginType: Coded<AuthenticationType>;
  ssoDetails?: SsoDetailsSchema | null;
  activeLoginLink?: LoginLinkDataSchema | null;
};

export type SsoDetailsSchema = {
  type: Coded<SsoTypeEnum>;
  /** The domain of the identity provider. */
  loginUrl: string;
  clientId?: string | null;
};

/** The login link that the user last asked for. */
export type LoginLinkDataSchema = {
  email: string;
  createdAt: string;
  /**
   * Counts from `createdAt`: 15 on a link created at 10:00 ends it at 10:15.
   */
  lifetimeInMinutes: number;
};

export type ProfileExistPayload = { email: string; clientId: string; clientSecret: string };

export type ForgottenPasswordSchema = { email: string };

export type ResetPasswordAppSchema = {
  email: string;
  password: string;
  password_confirmation: string;
  /** The code comes with the link; without it the backend refuses. */
  token?: string;
};
