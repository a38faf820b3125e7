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
  // Any page of the same address that is not the app.
  await page.goto('/documents/terms/3/en');
  await page.evaluate(
    ([token, values]) => {
      sessionStorage.clear();
      localStorage.clear();
      if (token) sessionStorage.setItem('credentials:auth.token', token);
      Object.entries(values).forEach(([key, value]) =>
        localStorage.setItem(`kv:${key}`, JSON.stringify(value)),
      );
    },
    [
      login && JSON.stringify(login),
      { 'operator.country': 'NL', 'auth.provider': login && 'password', ...stored },
    ] as const,
  );
}
