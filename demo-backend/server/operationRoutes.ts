/*
 * Makes a route for each operation in the list shared with the app and pairs it with the handler
 * of the same group and name. A request becomes a caller and a list of arguments; `respond` gets
 * both, with a `handle` that checks the login before the handler runs.
 */
import { Router } from 'express';

import type { Operation } from '@/platform/backend-client/Operation';
import { toArguments } from '@/platform/backend-client/operationRequest';
import { operations } from '@/platform/backend-client/operations';

import { handlers } from '../operations';
import type { Caller } from '../operations/Handlers';
import { Failure } from '../world/Failure';
import { isExpired } from '../world/logins';
import type { Demo } from './Demo';
import { callerOf } from './callerOf';
import { respond } from './respond';

type AnyHandler = (caller: Caller, ...values: unknown[]) => unknown;

/** An expired login is refused everywhere, so that the app renews it; a dead one where it is needed. */
const checkLogin = ({ world, login }: Caller, { isOpen }: Operation) => {
  // With a login only its expiry counts, even for an open operation; without one only open
  // operations pass.
  if (login ? isExpired(world, login) : !isOpen) {
    throw new Failure(401, { message: 'Please sign in again.' });
  }
};

const routes = Object.entries(operations).flatMap(([group, entries]) =>
  Object.entries<Operation>(entries).map(([name, operation]) => ({
    name: `${group}.${name}`,
    operation,
    handler: (handlers as Record<string, Record<string, AnyHandler>>)[group]![name]!,
  })),
);

export const operationNames = routes.map(({ name }) => name);

export const operationRoutes = (demo: Demo) => {
  const router = Router();
  for (const { name, operation, handler } of routes) {
    // The cast is for the types alone: the router's other methods are called in the same way.
    const method = operation.method.toLowerCase() as 'get';
    router[method]<Record<string, string>>(operation.path, async (request, response) => {
      const caller = callerOf(demo, request);
      const args = toArguments(operation, request);
      // Values left out at the end are cut here: `[5, undefined]` becomes `[5]`, and a list of
      // nothing else becomes `[]`. The handler still gets the full list.
      await respond(request, response, caller, {
        operation: name,
        args: args.slice(0, args.findLastIndex((value) => value !== undefined) + 1),
        handle: () => {
          checkLogin(caller, operation);
          return handler(caller, ...args);
        },
      });
    });
  }
  return router;
};
