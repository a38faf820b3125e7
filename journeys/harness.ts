import { expect, test as base, type ConsoleMessage, type Page } from '@playwright/test';

import { startDemoBackend, type DemoBackend } from '../demo-backend';

interface Fixtures {
  /** The journey's own demo backend; `backend.control` scripts, pushes and tells what was asked. */
  backend: DemoBackend;
}

/** A journey opens the app with `page.goto('/')`. Whatever goes wrong in the page fails it. */
export const test = base.extend<Fixtures>({
  backend: async ({}, provide) => {
    const backend = await startDemoBackend({ port: 0, webRoot: process.env.BROWSER_APP });
    await provide(backend);
    await backend.close();
  },
  baseURL: ({ backend }, provide) => provide(backend.url),
  page: async ({ page }, provide) => {
    const faults = collectFaults(page);
    await provide(page);
    expect(faults, 'faults in the page').toEqual([]);
  },
});

export { expect };

function collectFaults(page: Page) {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error' && !isFailedRequest(message)) faults.push(message.text());
  });
  // What the app asks the backend may fail, and the journey sees what it makes of that. Its own files may not.
  page.on('response', (response) => {
    const isOfBackend = ['fetch', 'xhr'].includes(response.request().resourceType());
    if (response.status() >= 400 && !isOfBackend) {
      faults.push(`${response.status()} ${response.url()}`);
    }
  });
  return faults;
}

const isFailedRequest = (message: ConsoleMessage) =>
  message.text().startsWith('Failed to load resource');
