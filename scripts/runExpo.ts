import { spawnSync } from 'node:child_process';
import path from 'node:path';

const command = require.resolve('expo/bin/cli');

interface Options {
  cwd?: string;
  /** Besides this process's own. */
  env?: Record<string, string>;
}

/** Runs a command of the toolchain without questions and without network; a failure ends with its output. */
export function runExpo(words: string[], { cwd = path.join(__dirname, '..'), env }: Options = {}) {
  const { status, stdout, stderr } = spawnSync(process.execPath, [command, ...words], {
    cwd,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  if (status !== 0) throw new Error(`expo ${words.join(' ')}\n${stdout}${stderr}`);
}
