import type { operations } from '@/platform/backend-client/operations';

import type { Account } from '../seeds/accounts';
import type { LiveUpdates } from '../server/createLiveUpdates';
import type { World } from '../world/createWorld';
import type { Login } from '../world/logins';

/** Who asks, and from where. */
export interface Caller {
  world: World;
  live: LiveUpdates;
  /** Missing when an open operation is called without one. */
  login?: Login;
  /** The login's account, or nobody's. */
  account: Account;
  /** Its key; empty for nobody. */
  accountKey: string;
  /** One of the enabled languages. */
  language: string;
  /** The country that the app last named. */
  country?: string;
  deviceId?: string;
}

type Groups = typeof operations;

/** Numbers in a path arrive as text. */
type Received<Value> = Value extends number ? number | string : Value;

type Handler<Operation> = Operation extends { call?(...values: infer Values): infer Answer }
  ? (caller: Caller, ...values: { [Index in keyof Values]: Received<Values[Index]> }) => Answer
  : never;

/** What answers the operations of a group. */
export type Handlers<Group extends keyof Groups> = {
  [Name in keyof Groups[Group]]: Handler<Groups[Group][Name]>;
};
