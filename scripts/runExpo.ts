import { spawnSync } from 'node:child_process';
import path from 'node:path';

const command = require.resolve('expo/bin/cli');

/** Runs a command of the toolchain without questions and without network; a failure ends with its output. */
export function runExpo(words: string[], cwd = path.join(__dirname, '..')) {
  const { status, stdout, stderr } = spawnSync(process.execPath, [command, ...words], {
    cwd,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) throw new Error(`expo ${words.join(' ')}\n${stdout}${stderr}`);
}
