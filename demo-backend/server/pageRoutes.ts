import { Router } from 'express';

import { markVerified } from '../operations/markVerified';
import type { Caller } from '../operations/Handlers';
import { redeemCode } from '../world/codes';
import { Failure } from '../world/Failure';
import { inLanguage } from '../world/inLanguage';
import { callerOf } from './callerOf';
import type { Demo } from './Demo';
import { page, phonePage } from './page';
import { respond } from './respond';

interface Page {
  /** For log and scripts, as with operations. */
  name: string;
  path: string;
  handle: (caller: Caller, parts: Record<string, string>) => string;
}

/** What the app reads without an operation. */
const pages: Page[] = [
  {
    name: 'pages.terms',
    path: '/documents/terms/:version/:language',
    handle: ({ world }, { version, language = 'en' }) => {
      const term = world.data.terms.find((candidate) => candidate.version === version);
      if (!term) throw new Failure(404, { message: 'There is no such document.' });
      const title = inLanguage(term.title, language);
      const text = inLanguage(term.document, language);
      return page(title, `<h1>${title}</h1>\n<p>${text}</p>`, language);
    },
  },
  {
    name: 'pages.verifyEmail',
    path: '/public/profile/verify/email/:code',
    handle: ({ world, live }, { code }) => {
      markVerified(world, live, redeemCode(world, { purpose: 'email', word: code }), 'email');
      return page('Thank you', '<p>Your e-mail is verified.</p>');
    },
  },
];

export const pageNames = pages.map(({ name }) => name);

export const pageRoutes = (demo: Demo) => {
  const router = Router();
  router.get('/phone', (_request, response) => {
    response.send(phonePage);
  });
  for (const { name, path, handle } of pages) {
    router.get<Record<string, string>>(path, async (request, response) => {
      const caller = callerOf(demo, request);
      await respond(request, response, caller, {
        operation: name,
        args: [request.params],
        isPage: true,
        handle: () => handle(caller, request.params),
      });
    });
  }
  return router;
};
