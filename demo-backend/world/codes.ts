import { randomBytes, randomInt } from 'node:crypto';

import { Failure } from './Failure';
import type { World } from './createWorld';

/** What a link, a mail or a text message lets its receiver do, once. */
export interface Code {
  purpose: 'login' | 'password' | 'email' | 'phone' | 'export';
  /** The key of the account. */
  account: string;
  /** For the eye and the keyboard. */
  digits: string;
  /** For the link. */
  word: string;
  createdAt: Date;
  lifetimeInMinutes: number;
  deviceId?: string;
}

type CodeRequest = Pick<Code, 'purpose' | 'account' | 'deviceId'> & { length: number };

const LIFETIME_IN_MINUTES = 10;

export const isAlive = (world: World, { createdAt, lifetimeInMinutes }: Code) =>
  world.clock.now().getTime() < createdAt.getTime() + lifetimeInMinutes * 60_000;

/** A new code puts an end to the account's earlier one. */
export const issueCode = (world: World, { length, ...request }: CodeRequest): Code => {
  const code: Code = {
    ...request,
    digits: String(randomInt(10 ** (length - 1), 10 ** length)),
    word: randomBytes(16).toString('hex'),
    createdAt: world.clock.now(),
    lifetimeInMinutes: LIFETIME_IN_MINUTES,
  };
  world.codes = world.codes.filter(
    ({ purpose, account }) => purpose !== code.purpose || account !== code.account,
  );
  world.codes.push(code);
  return code;
};

/** Gives the key of the code's account. */
export const redeemCode = (world: World, wanted: Partial<Code>): string => {
  const keys = Object.keys(wanted) as (keyof Code)[];
  const code = world.codes.find((candidate) => keys.every((key) => candidate[key] === wanted[key]));
  if (!code || !isAlive(world, code) || !world.data.accounts[code.account]) {
    throw new Failure(400, { message: 'This code is wrong or has expired.' });
  }
  world.codes = world.codes.filter((candidate) => candidate !== code);
  return code.account;
};
