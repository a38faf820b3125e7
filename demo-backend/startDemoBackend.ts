import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Demo } from './server/Demo';
import { createApp } from './server/createApp';
import { createControl, type Control } from './server/createControl';
import { createLiveUpdates } from './server/createLiveUpdates';
import { startSimulator } from './simulator/startSimulator';
import { createWorld } from './world/createWorld';

interface DemoBackendOptions {
  /** 0 takes any free one. */
  port: number;
  /** The folder of the built browser app. */
  webRoot?: string;
  /** What its links begin with, where the app doesn't come from this server. */
  url?: string;
}

export interface DemoBackend {
  url: string;
  port: number;
  /** The control address without the way over HTTP. */
  control: Control;
  close: () => Promise<void>;
}

/** The demo operator's server. It answers this machine only. */
export const startDemoBackend = async (options: DemoBackendOptions): Promise<DemoBackend> => {
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(options.port, '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;
  const url = options.url ?? `http://localhost:${port}`;

  const live = createLiveUpdates(() => demo.world);
  const demo: Demo = { world: createWorld(url), live };
  const control = createControl(demo);
  server.on('request', createApp(demo, control, options.webRoot));
  live.attach(server);
  const stopSimulator = startSimulator(demo);

  const close = async () => {
    stopSimulator();
    demo.world.scripted.releaseAll();
    server.closeAllConnections();
    await live.close();
  };
  return { url, port, control, close };
};
