import type { ChannelName } from './liveEvents';

/** Where the backend answers, below its host. */
export const Paths = {
  /** The operations of the table. */
  operations: '/api',
  /** Takes a `TokenRequest`, answers an `OAuth2Token`. */
  token: '/oauth/token',
  /** The live updates' socket. */
  live: '/live',
} as const;

export interface OAuth2Config {
  clientId: string;
  clientSecret: string;
}

export type OAuth2Token = {
  accessToken: string;
  refreshToken: string;
};

/** The ways to a token. */
export type TokenGrant =
  | { grantType: 'password'; email: string; password: string }
  | { grantType: 'login-link' | 'pin'; code: string }
  | { grantType: 'ad-hoc' }
  | { grantType: 'third-party'; token: string; provider: string; country: string }
  | {
      grantType: 'registration';
      email: string;
      password: string;
      country: string;
      terms?: unknown;
      language: string;
    }
  | { grantType: 'refresh'; refreshToken: string };

export type TokenRequest = OAuth2Config & TokenGrant;

/** Sent with every request to the backend, as far as they are known. */
export const HeaderNames = {
  authorization: 'Authorization',
  language: 'Accept-Language',
  country: 'X-Country',
  appVersion: 'X-App-Version',
  deviceId: 'X-Device-Id',
  platform: 'X-Platform',
} as const;

/**
 * The socket's messages. The client sends `subscribe` and `unsubscribe`; the backend acknowledges a
 * subscription with an HTTP status (401: the token doesn't open this user's channel) and sends each
 * live event under its name.
 */
export type Subscription = {
  channel: ChannelName;
  /** Of private channels. */
  userId?: string | number;
  accessToken?: string;
};
