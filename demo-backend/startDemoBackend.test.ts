/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import axios from 'axios';

import { startDemoBackend, type DemoBackend } from '.';

const webRoot = mkdtempSync(path.join(tmpdir(), 'browser-app-'));
let backend: DemoBackend;
beforeAll(async () => {
  // The files are there before the server starts, and their short texts show which of them an
  // answer came from.
  writeFileSync(path.join(webRoot, 'index.html'), 'the app');
  writeFileSync(path.join(webRoot, 'app.js'), 'its code');
  backend = await startDemoBackend({ port: 0, webRoot });
});
afterAll(async () => {
  await backend.close();
  rmSync(webRoot, { recursive: true });
});

// A path like an app route gets the index page, while a missing file with an extension gets 404.
// The row with the script tag expects its characters escaped inside the attribute.
test.each([
  ['/', 200, 'the app'],
  ['/app.js', 200, 'its code'],
  ['/myBalance/topUpBalance/5', 200, 'the app'],
  ['/missing.js', 404, ''],
  ['/phone', 200, '<iframe src="/"'],
  ['/documents/terms/3/"><script>', 200, 'lang="&#34;&#62;&#60;script&#62;"'],
  ['/documents/receipts/<script>.html', 404, ''],
  ['/api/nothing', 404, ''],
  ['/__control/nothing', 404, ''],
])('%s gives %i %s', async (address, status, text) => {
  const answer = await axios.get(backend.url + address, {
    responseType: 'text',
    // Axios would otherwise throw on a 404 before the status could be compared.
    validateStatus: () => true,
  });
  expect(answer.status).toBe(status);
  expect(answer.data).toContain(text);
});

test('a port that is taken is a failure', async () => {
  // The backend from beforeAll still holds this port, so listening on it again has to fail.
  await expect(startDemoBackend({ port: backend.port })).rejects.toThrow('EADDRINUSE');
});
