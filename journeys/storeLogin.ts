import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { SDK } from '../src/platform/backend-client/SDK';
import { OAUTH, PASSWORD } from '../src/platform/backend-client/startClient';

/** Leaves the browser as after an earlier visit: signed in or out, in a country, and what else is stored. */
export async function storeLogin(
  page: Page,
  { url }: DemoBackend,
  account: string | null,
  stored: Record<string, unknown> = {},
) {
  const client = new SDK(url, OAUTH, undefined, () => {});
  const login = account && (await client.acquireToken(`${account}@demo.test`, PASSWORD));
  // An open app would use up the answers that are meant for the next start.
  if (page.url() !== 'about:blank') await page.goto('about:blank');
  await page.addInitScript(storeOnce, [
    Date.now(),
    login && JSON.stringify(login),
    { 'operator.country': 'NL', 'auth.provider': login && 'password', ...stored },
  ] as const);
}

/** Before the app's first page, but not again when that is loaded anew. */
function storeOnce([visit, token, values]: readonly [number, string | null, object]) {
  // Empty pages and closed frames have no storage.
  if (origin === 'null' || Number(sessionStorage.getItem('visit')) >= visit) return;
  sessionStorage.clear();
  localStorage.clear();
  sessionStorage.setItem('visit', `${visit}`);
  if (token) sessionStorage.setItem('credentials:auth.token', token);
  Object.entries(values).forEach(([key, value]) =>
    localStorage.setItem(`kv:${key}`, JSON.stringify(value)),
  );
}
