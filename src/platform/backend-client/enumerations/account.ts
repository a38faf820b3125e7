/*
 * Lists the strings that stand for ways to log in, to verify an account and to treat its profile
 * fields. Each constant object shares its name with a type derived from it, so one import serves
 * both as value and as type, and a new entry needs no second edit. `as const` keeps the literal
 * strings, without which the types would widen to `string`.
 */
import type { ValueOf } from './values';

/**
 * Hyphens and underscores are mixed, as in 'third-party' and 'client_credentials', so a value
 * can't be derived from its key.
 */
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
 * 'login_link' is not the 'login-link' of `LoginGrantTypeEnum`, though both keys read `LoginLink`.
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

export const ResendVerifyTypeEnum = {
  Email: 'email',
  Phone: 'phone',
} as const;
export type ResendVerifyTypeEnum = ValueOf<typeof ResendVerifyTypeEnum>;

export const ProfileFieldTypeEnum = {
  Required: 'required',
  Enabled: 'enabled',
  Disabled: 'disabled',
  Verified: 'verified',
} as const;
export type ProfileFieldTypeEnum = ValueOf<typeof ProfileFieldTypeEnum>;

export const LimitChargingWhenProfileIncompleteEnum = {
  Disabled: 'disabled',
  PublicChargingOnly: 'public_charging_only',
  HomeChargingOnly: 'home_charging_only',
  AllCharging: 'all_charging',
} as const;
export type LimitChargingWhenProfileIncompleteEnum = ValueOf<
  typeof LimitChargingWhenProfileIncompleteEnum
>;
