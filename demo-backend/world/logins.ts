/*
 * Keeps the logins of the world as pairs of random tokens. An access token lasts an hour by the
 * world's clock, and the refresh token gets a new one for the same login.
 */
import { randomBytes } from 'node:crypto';

import type { World } from './createWorld';

const LIFETIME_MS = 60 * 60 * 1000;

export interface Login {
  /** The key of the account. */
  account: string;
  accessToken: string;
  refreshToken: string;
  expiresAt: number;
}

const createToken = () => randomBytes(24).toString('base64url');

const createAccess = (world: World) => ({
  accessToken: createToken(),
  expiresAt: world.clock.now().getTime() + LIFETIME_MS,
});

export const startLogin = (world: World, account: string): Login => {
  const login = { account, refreshToken: createToken(), ...createAccess(world) };
  world.logins.push(login);
  return login;
};

/** The login goes on under a new access token. */
export const renewLogin = (world: World, refreshToken: string): Login | undefined => {
  const login = world.logins.find((candidate) => candidate.refreshToken === refreshToken);
  // Changes the stored login itself: its refresh token stays, and the former access token finds
  // nothing from now on.
  return login && Object.assign(login, createAccess(world));
};

/**
 * Finds expired logins as well, so callers have to ask isExpired too.
 */
export const findLogin = (world: World, accessToken: string | undefined) =>
  world.logins.find((login) => login.accessToken === accessToken);

export const isExpired = (world: World, login: Login) =>
  login.expiresAt <= world.clock.now().getTime();

/**
 * Compares the objects themselves, so it needs the stored login and not a copy.
 */
export const endLogin = (world: World, ended: Login) => {
  world.logins = world.logins.filter((login) => login !== ended);
};

export const endLoginsOf = (world: World, account: string) => {
  world.logins = world.logins.filter((login) => login.account !== account);
};
