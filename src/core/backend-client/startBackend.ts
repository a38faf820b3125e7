import { startDemoBackend } from '../../../demo-backend';
import { mobileSDK } from '.';

/** For tests: a demo backend of their own, and the app's client connected to it. */
export async function startBackend() {
  const backend = await startDemoBackend({ port: 0 });
  mobileSDK.apiHost = backend.url;
  mobileSDK.setUpBroadcastUpdates({ endpoint: backend.url, channel: 'demo' });
  return backend;
}
