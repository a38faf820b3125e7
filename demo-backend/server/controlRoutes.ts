/*
 * Gives the acts of a control their HTTP addresses. A request first passes the check of its host
 * and origin; then its query and body become one object for the act, and what the act returns goes
 * out as JSON.
 */
import { Router, type NextFunction, type Request, type Response } from 'express';

import { Failure } from '../world/Failure';
import type { Control } from './createControl';

const LOCAL_HOSTS = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Keeps out pages of other sites, also those whose name was bent to this machine. */
const refuseForeignPages = (request: Request, response: Response, next: NextFunction) => {
  const host = request.get('host') ?? '';
  const origin = request.get('origin');
  if (LOCAL_HOSTS.test(host) && (!origin || origin === `http://${host}`)) return next();
  response.status(403).json({ message: 'Only this machine may do that.' });
};

export const controlRoutes = (control: Control) => {
  const on = (act: (values: any) => unknown) => (request: Request, response: Response) => {
    try {
      // A body value wins over a query value of the same name, and an act that returns nothing
      // answers with `{}`.
      response.json(act({ ...request.query, ...request.body }) ?? {});
    } catch (error) {
      // Other errors go on to the app's own error handler.
      if (!(error instanceof Failure)) throw error;
      response.status(error.status).json(error.body);
    }
  };
  return Router()
    .use(refuseForeignPages)
    .post('/reset', on(control.reset))
    .get('/log', on(control.log))
    .delete('/log', on(control.clearLog))
    .post('/answers', on(control.answers))
    .post('/release', on(control.release))
    .post('/event', on(control.event))
    .post('/live', on(control.live))
    .get('/state', on(control.state))
    .post('/state', on(control.changeState))
    .post('/chargers', on(control.chargers))
    .post('/clock', on(control.clock))
    .get('/mailbox', on(control.mailbox))
    .post('/revoke', on(control.revoke))
    .post('/session', on(control.session));
};
