import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { Paths } from '../src/platform/backend-client/protocol';

const OAUTH = { clientId: 'demo-app', clientSecret: 'demo-secret' };

/** Leaves the browser as after an earlier visit: signed in, in a country, and what else is stored. */
export async function storeLogin(
  page: Page,
  { url }: DemoBackend,
  account: string,
  stored: Record<string, unknown> = {},
) {
  const answer = await fetch(`${url}${Paths.token}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      ...OAUTH,
      grantType: 'password',
      email: `${account}@demo.test`,
      password: 'Passw0rd!',
    }),
  });
  // Any page of the same address that is not the app.
  await page.goto('/documents/terms/3/en');
  await page.evaluate(
    ([token, values]) => {
      sessionStorage.setItem('credentials:auth.token', token);
      Object.entries(values).forEach(([key, value]) =>
        localStorage.setItem(`kv:${key}`, JSON.stringify(value)),
      );
    },
    [
      JSON.stringify(await answer.json()),
      { 'operator.country': 'NL', 'auth.provider': 'password', ...stored },
    ] as const,
  );
}
