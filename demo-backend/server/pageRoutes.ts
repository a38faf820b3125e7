/*
 * Gives each page its route and passes it through `respond` under its name, as operations are, so
 * that pages can be scripted too.
 */
import path from 'node:path';
import { Router } from 'express';

import { callerOf } from './callerOf';
import type { Demo } from './Demo';
import { phonePage } from './page';
import { pages } from './pages';
import { respond } from './respond';

export const pageNames = pages.map(({ name }) => name);

export const pageRoutes = (demo: Demo) => {
  const router = Router();
  router.get('/phone', (_request, response) => {
    response.send(phonePage);
  });
  for (const page of pages) {
    router.get<Record<string, string>>(page.path, async (request, response) => {
      const caller = callerOf(demo, request);
      await respond(request, response, caller, {
        operation: page.name,
        args: [request.params],
        isPage: true,
        handle: () => {
          // `query` is the raw text behind the `?`, because the e-mail page compares it as a whole
          // with a signature.
          const content = page.handle(caller, {
            ...request.params,
            query: request.url.split('?')[1] ?? '',
          });
          // Set only once the content exists, so a failure isn't labelled as a PDF. A path without
          // extension gives HTML.
          response.type(path.extname(request.path) || 'html');
          return content;
        },
      });
    });
  }
  return router;
};
