import { startDemoBackend } from '../../../demo-backend';
import type { OAuth2Token } from './protocol';
import { SDK } from './SDK';

export const OAUTH = { clientId: 'demo-app', clientSecret: 'demo-secret' };
export const EMAIL = 'full@demo.test';
export const PASSWORD = 'Passw0rd!';

/** For tests: a demo backend of their own, and a client of it. */
export async function startClient(options?: { timeoutMs: number }) {
  const backend = await startDemoBackend({ port: 0 });
  const { control } = backend;
  const tokens: OAuth2Token[] = [];
  const sdk = new SDK(backend.url, OAUTH, options, (token) => tokens.push(token));

  return {
    ...backend,
    sdk,
    /** What the token callback got. */
    tokens,
    signIn: async (email = EMAIL) => sdk.setToken(await sdk.acquireToken(email, PASSWORD)),
    countOf: (operation: string) =>
      control.log().filter((entry) => entry.operation === operation).length,
  };
}

/** Waits until the condition holds. */
export async function until(condition: () => unknown) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}
