import { setTimeout as wait } from 'node:timers/promises';
import type { Request, Response } from 'express';

import type { Caller } from '../operations/Handlers';
import { Failure } from '../world/Failure';
import { maskSecrets } from './maskSecrets';

interface Answer {
  status: number;
  body?: unknown;
}

interface Asked {
  /** "group.name", for log and scripts. */
  operation: string;
  args: unknown[];
  /** Gives the body, or throws a `Failure`. */
  handle: () => unknown;
  /** Texts are pages, not JSON. */
  isPage?: boolean;
}

const toAnswer = async (handle: () => unknown): Promise<Answer> => {
  try {
    const body = await handle();
    return { status: body === undefined ? 204 : 200, body };
  } catch (error) {
    if (error instanceof Failure) return error;
    console.error(error);
    return { status: 500, body: { message: 'The demo backend made a mistake.' } };
  }
};

/** Logs the request and answers it: as a test has scripted, else as the handler says. */
export const respond = async (
  request: Request,
  response: Response,
  { world, account, accountKey }: Caller,
  { operation, args, handle, isPage }: Asked,
) => {
  const entry = {
    at: world.clock.now().toISOString(),
    operation,
    args: maskSecrets(args),
    token: account.profile.email || accountKey || null,
    headers: maskSecrets(request.headers),
    status: null as number | null,
    isDone: false,
  };
  world.log.push(entry);
  const carryOut = async () => {
    const answer = await toAnswer(handle);
    entry.isDone = answer.status < 400;
    return answer;
  };

  const scripted = world.scripted.next(operation) ?? {};
  const done = scripted.carriedOut && (await carryOut());
  if (scripted.delayMs) await wait(scripted.delayMs, undefined, { ref: false });
  if (scripted.hold) await world.scripted.opened(scripted.hold);
  if (scripted.drop) {
    request.socket.destroy();
    return;
  }
  const isReplaced = ['status', 'body', 'page'].some((name) => name in scripted);
  const answer = isReplaced ? { status: 200, ...scripted } : done || (await carryOut());

  // The backend says no in a record. Whoever does it otherwise is somebody else.
  const { status, body = status < 400 ? undefined : {} } = answer;
  entry.status = status;
  // Each caller gets his own. Without a word, browsers keep some failures for ever, also for the next driver.
  response.status(status).set('Cache-Control', 'no-cache');
  if (scripted.page !== undefined) response.send(scripted.page);
  else if (body === undefined) response.end();
  else if (isPage) response.send(body);
  else response.json(body);
};
