import type { AuthenticationType, Coded, SsoTypeEnum } from '../enumerations';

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
