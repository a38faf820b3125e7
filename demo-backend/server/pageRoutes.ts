import { Router } from 'express';

import { markVerified } from '../operations/markVerified';
import { redeemCode } from '../world/codes';
import { inLanguage } from '../world/inLanguage';
import type { Demo } from './Demo';
import { page, phonePage } from './pages';

export const pageRoutes = (demo: Demo) =>
  Router()
    .get('/phone', (_request, response) => {
      response.send(phonePage);
    })
    .get('/documents/terms/:version/:language', (request, response, next) => {
      const { version, language } = request.params;
      const term = demo.world.data.terms.find((candidate) => candidate.version === version);
      if (!term) return next();
      const title = inLanguage(term.title, language);
      const text = inLanguage(term.document, language);
      response.send(page(title, `<h1>${title}</h1>\n<p>${text}</p>`, language));
    })
    // The link of the verification mail, which the app asks for by itself.
    .get('/public/profile/verify/email/:word', (request, response) => {
      const { world, live } = demo;
      const { word } = request.params;
      markVerified(world, live, redeemCode(world, { purpose: 'email', word }), 'email');
      response.send(page('Thank you', '<p>Your e-mail is verified.</p>'));
    });
