import path from 'node:path';
import express, { type NextFunction, type Request, type Response } from 'express';

import { Paths } from '@/platform/backend-client/protocol';

import type { Demo } from './Demo';
import { controlRoutes } from './controlRoutes';
import type { Control } from './createControl';
import { operationRoutes } from './operationRoutes';
import { pageRoutes } from './pageRoutes';
import { placeRoutes } from './placeRoutes';
import { tokenRoute } from './tokenRoute';

const notFound = (_request: Request, response: Response) => {
  response.status(404).json({ message: 'There is nothing here.' });
};

/** Express knows an error's handler by its four parameters. */
const explain = (error: any, _request: Request, response: Response, _next: NextFunction) => {
  response.status(error.status ?? 500).json({ message: error.message });
};

/** The app's own addresses have no extension: all of them give its one page. */
const browserApp = (webRoot: string) =>
  express
    .Router()
    .use(express.static(webRoot))
    .get('/{*address}', (request, response, next) => {
      if (path.extname(request.path)) return next();
      response.sendFile('index.html', { root: webRoot });
    });

/** A phone opens these in the app, as a browser does with the typed ones. The app reads them itself. */
const appLinks = (webRoot: string) =>
  express.Router().get(['/page/{*rest}', '/public/{*rest}'], (request, response, next) => {
    if (request.get('sec-fetch-dest') !== 'document') return next();
    response.sendFile('index.html', { root: webRoot });
  });

export const createApp = (demo: Demo, control: Control, webRoot?: string) => {
  const app = express().disable('x-powered-by');
  if (webRoot) app.use(appLinks(path.resolve(webRoot)));
  app
    .use(express.json({ limit: '10mb' }))
    .use('/__control', controlRoutes(control), notFound)
    .use(Paths.operations, operationRoutes(demo), notFound)
    .post(Paths.token, tokenRoute(demo))
    .use(pageRoutes(demo))
    .use(placeRoutes(demo))
    .use('/pictures', express.static(path.join(__dirname, '../pictures')));
  if (webRoot) app.use(browserApp(path.resolve(webRoot)));
  return app.use(notFound).use(explain);
};
