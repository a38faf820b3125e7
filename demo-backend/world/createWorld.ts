import { createSeeds, type Seeds } from '../seeds';
import type { Code } from './codes';
import { createClock, type Clock } from './createClock';
import { createScriptedAnswers } from './createScriptedAnswers';
import type { Login } from './logins';
import { overlay, type Part } from './overlay';

export interface Message {
  at: string;
  to: string;
  subject: string;
  text: string;
  code?: string;
  link?: string;
}

interface LoggedRequest {
  at: string;
  /** "group.name" */
  operation: string;
  /** In the order of the call. */
  args: unknown[];
  /** The address of the token's owner. */
  token: string | null;
  headers: Record<string, unknown>;
  /** Null until the answer is out, and for good when the connection was cut. */
  status: number | null;
  /** Whether the backend did what was asked, whatever became of its answer. */
  isDone: boolean;
}

/** Everything that a reset forgets. */
export interface World {
  url: string;
  data: Seeds;
  clock: Clock;
  logins: Login[];
  codes: Code[];
  mailbox: Message[];
  log: LoggedRequest[];
  scripted: ReturnType<typeof createScriptedAnswers>;
}

export const createWorld = (url: string, seed?: Part<Seeds>): World => ({
  url,
  data: overlay(createSeeds(url), seed),
  clock: createClock(),
  logins: [],
  codes: [],
  mailbox: [],
  log: [],
  scripted: createScriptedAnswers(),
});
