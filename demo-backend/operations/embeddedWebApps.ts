/*
 * Lists the operator's web pages for the app and draws the one whose trigger the app names. The
 * list and the drawing read the same seeds.
 */
import type { DemoWebApp } from '../seeds/embeddedWebApps';
import { page } from '../server/page';
import { Failure } from '../world/Failure';
import type { Handlers } from './Handlers';

/**
 * Without an address there is no link, so a page may lack Close, Back or both.
 */
const link = (address: string | null | undefined, text: string) =>
  address ? `<p><a href="${address}">${text}</a></p>` : '';

export const drawWebApp = ({ title, text, closeUrl, backUrl }: DemoWebApp) =>
  page(title, `<h1>${title}</h1><p>${text}</p>${link(closeUrl, 'Close')}${link(backUrl, 'Back')}`);

export const embeddedWebApps: Handlers<'embeddedWebApps'> = {
  // Title and text serve only to draw the page, so the list leaves them out.
  getEmbeddedUrls: ({ world }) =>
    Object.values(world.data.embeddedWebApps).map(({ title, text, ...app }) => app),

  getEmbeddedUrlTrigger: ({ world }, _appVersion, wanted) => {
    const apps = Object.values(world.data.embeddedWebApps);
    // If two pages share a trigger, the first one is shown.
    const app = apps.find(({ trigger }) => trigger === wanted);
    if (!app) throw new Failure(404, { message: 'There is no page for this moment.' });
    return drawWebApp(app);
  },
};
