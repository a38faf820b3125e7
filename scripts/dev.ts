import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { joinServers } from './joinServers';
import { showApp } from './showApp';

/** Starts a program that ends with this one, and this one with it. */
function run(...words: string[]) {
  const child = spawn(process.execPath, words, {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BUILD_FOR: 'browser' },
  });
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
}

function freePort() {
  const server = createServer();
  return new Promise<number>((resolve) => {
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });
}

const isUp = (port: number) =>
  fetch(`http://localhost:${port}/status`).then(
    () => true,
    () => false,
  );

/** Builds what the first window asks for: it would stay empty that long. */
async function buildFirstPage(bundlerUrl: string) {
  console.log('Building the app. The first time it takes about half a minute.');
  const page = await (await fetch(bundlerUrl)).text();
  const [, script = ''] = /<script src="([^"]+)"/.exec(page) ?? [];
  await (await fetch(bundlerUrl + script)).text();
}

/** The app with every change at once: its page takes them in, the demo backend starts again. */
async function main() {
  const port = process.env.PORT || '4000';
  const url = `http://localhost:${port}`;
  const backendPort = await freePort();
  const bundlerPort = await freePort();
  run(require.resolve('tsx/cli'), 'watch', 'scripts/serveDemoBackend.ts', `${backendPort}`, url);
  run(require.resolve('expo/bin/cli'), 'start', '--localhost', '--port', `${bundlerPort}`);

  while (!(await isUp(bundlerPort))) await wait(200);
  await buildFirstPage(`http://localhost:${bundlerPort}`);
  joinServers(backendPort, bundlerPort).listen(Number(port), '127.0.0.1', () => showApp(url));
}

['SIGINT', 'SIGTERM'].forEach((signal) => process.on(signal, () => process.exit()));
void main();
