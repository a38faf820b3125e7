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
}

let waiting = (parseJson(restart.found) ?? {}) as WaitingLinks;

/**
 * The newest links that nobody could follow yet. They outlive a sign-in and a restart of the app's own, but
 * not a logout: they are no business of the next driver.
 */
export const waitingLinks = {
  get: () => waiting,
  change(changes: WaitingLinks) {
    waiting = { ...waiting, ...changes };
    restart.leave(JSON.stringify(waiting));
  },
  waitFor: (main: string, ownerId?: Identifier) =>
    waitingLinks.change({ main, ownerId, isSeen: false }),
  forget: () => waitingLinks.change({ authentication: undefined, main: undefined }),
};
