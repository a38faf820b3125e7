import type { Identifier } from '@/platform/backend-client';
import { restart } from '@/platform/restart';

import { parseJson } from '../storage';

interface WaitingLinks {
  /** Signs in, or leads to a new password. */
  authentication?: string;
  /** Leads anywhere else. */
  main?: string;
  /** Whom the latter has led before: nobody else follows it. */
  ownerId?: Identifier;
  /** A guest is asked there to sign in. */
  isSeen?: boolean;
  /** When it has led there who could follow it, in milliseconds. */
  followedAt?: number;
}

/** Until then the first answers have come, and have told whether the login is over. */
const JUST_NOW_MS = 30_000;

let waiting = (parseJson(restart.found) ?? {}) as WaitingLinks;

/**
 * The newest links. They outlive a sign-in and a restart of the app's own. Where a driver wanted to go is no business
 * of the one who signs in after his logout.
 */
export const waitingLinks = {
  get: () => waiting,
  change(changes: WaitingLinks) {
    waiting = { ...waiting, ...changes };
    restart.leave(JSON.stringify(waiting));
  },
  waitFor: (main: string) =>
    waitingLinks.change({ main, ownerId: undefined, isSeen: false, followedAt: undefined }),
  /** For a driver who has to sign in again: what has just led him does so once more, and leads nobody else. */
  waitAgain(userId?: Identifier) {
    const { main, ownerId = userId, followedAt = Infinity } = waiting;
    const isDone = Date.now() - followedAt > JUST_NOW_MS;
    waitingLinks.change({ main: isDone ? undefined : main, ownerId, followedAt: undefined });
  },
  forget: () => waitingLinks.change({ main: undefined }),
};
