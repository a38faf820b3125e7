/*
 * Changes the demo operator's world from outside its operations: it scripts answers, sends live
 * events, moves the clock, reads and writes data and drives sessions. The methods reach the world
 * through `demo` at the moment of the call, because a reset replaces it; one kept in a variable
 * would be the old one. Unknown accounts, operations, holds and events end in a Failure, whose
 * status the control routes send on.
 */
import { liveEvents } from '@/platform/backend-client/liveEvents';

import type { Seeds } from '../seeds';
import { createCountry } from '../seeds/locations/country';
import { driveSession } from '../simulator/driveSession';
import { letTimePass } from '../simulator/startSimulator';
import { Failure } from '../world/Failure';
import { findAccount } from '../world/accounts';
import type { ScriptedAnswer } from '../world/createScriptedAnswers';
import { createWorld } from '../world/createWorld';
import { endLoginsOf } from '../world/logins';
import type { Part } from '../world/overlay';
import { readPath, writePath } from '../world/statePath';
import type { Demo } from './Demo';
import { grants } from './grants';
import { operationNames } from './operationRoutes';
import { pageNames } from './pageRoutes';
import { placeServiceNames } from './placeRoutes';

/**
 * Names that a script may use, such as `places.details` or `token.password`. A mistyped name is
 * refused at once instead of waiting for a call that can't come.
 */
const scriptable = new Set([
  ...operationNames,
  ...pageNames,
  ...placeServiceNames,
  ...Object.keys(grants).map((type) => `token.${type}`),
]);

/** What tests and curious people do to the demo operator. */
export const createControl = (demo: Demo) => {
  /** Guests have no address: the account's key does as well. */
  const accountOf = (email = '') => {
    // Only own keys count, so that a text such as `constructor` is not taken for an account.
    const isKey = Object.hasOwn(demo.world.data.accounts, email);
    const account = isKey ? email : findAccount(demo.world, email);
    if (!account) throw new Failure(404, { message: `There is no account "${email}".` });
    return account;
  };

  return {
    /** Back to the seeds, with a part of them changed if wanted. */
    reset: ({ seed }: { seed?: Part<Seeds> } = {}) => {
      // Has to come first: after the next line `demo.world` no longer leads to the old world's
      // script, and a request held there could not be let go.
      demo.world.scripted.releaseAll();
      // The live connection belongs to the demo and not to the world, so a new world alone would
      // leave it cut.
      demo.world = createWorld(demo.world.url, seed);
      demo.live.setConnected(true);
    },

    // A copy, so that a reader in the same process keeps what it got while the log grows.
    log: () => structuredClone(demo.world.log),
    clearLog: () => {
      demo.world.log = [];
    },

    answers: (script: { operation: string; answers: ScriptedAnswer[]; repeat?: boolean }) => {
      if (!scriptable.has(script.operation)) {
        throw new Failure(400, { message: `There is no operation "${script.operation}".` });
      }
      demo.world.scripted.script(script.operation, script.answers, script.repeat);
    },
    release: ({ hold }: { hold: string }) => {
      if (!demo.world.scripted.release(hold)) {
        throw new Failure(404, { message: `No answer waits for "${hold}".` });
      }
    },

    /** Tells how many apps heard it. */
    event: ({ event, email, payload }: { event: string; email?: string; payload?: any }) => {
      // Location events go to all who subscribed to locations and leave `email` unused; user
      // events need an account.
      if (Object.hasOwn(liveEvents.locations, event)) {
        return { reached: demo.live.tellAll(event as keyof typeof liveEvents.locations, payload) };
      }
      if (!Object.hasOwn(liveEvents.user, event)) {
        throw new Failure(400, { message: `There is no event "${event}".` });
      }
      const name = event as keyof typeof liveEvents.user;
      return { reached: demo.live.tellUser(accountOf(email), name, payload) };
    },
    live: ({ connected }: { connected: boolean }) => demo.live.setConnected(connected),

    // A copy again: changes to the world's data go through `changeState`, not through what was
    // read.
    state: ({ path = '' }: { path?: string } = {}) =>
      structuredClone(readPath(demo.world.data, path)),
    changeState: ({ path, value }: { path: string; value?: unknown }) =>
      writePath(demo.world.data, path, value),

    /** Puts so many more all over the country, as a large operator has them. */
    chargers: ({ count }: { count: number }) => {
      // Locations are kept by id, so one with a known id replaces the present one instead of
      // adding to the number.
      for (const location of createCountry(count))
        demo.world.data.locations[location.id] = location;
    },

    clock: ({ now, advanceMs = 0 }: { now?: string; advanceMs?: number }) => {
      const { clock } = demo.world;
      // Checked before anything moves, so a bad time leaves the clock as it was.
      if (now !== undefined && Number.isNaN(Date.parse(now))) {
        throw new Failure(400, { message: `"${now}" is no time.` });
      }
      if (now !== undefined) clock.moveTo(new Date(now));
      // With both values the clock moves on from the new time: `now` at 10:00 and 60000 ms end at
      // 10:01.
      clock.advance(advanceMs);
      // Comes after both moves, so that the simulator works with the final time.
      letTimePass(demo);
      return { now: clock.now().toISOString() };
    },

    mailbox: () => structuredClone(demo.world.mailbox),
    revoke: ({ email }: { email: string }) => endLoginsOf(demo.world, accountOf(email)),
    /** `simulator/driveSession.ts` lists what a session can be told to do. */
    session: ({
      email,
      do: name,
      ...values
    }: {
      email: string;
      /**
       * A reserved word can't name a variable, hence `name`. What is left besides this and `email`
       * goes to the session as its values.
       */
      do: string;
      [value: string]: unknown;
    }) => driveSession(demo, accountOf(email), name, values),
  };
};

/**
 * Taken from the function itself, so that a changed method shows up in the routes' types without a
 * second list.
 */
export type Control = ReturnType<typeof createControl>;
