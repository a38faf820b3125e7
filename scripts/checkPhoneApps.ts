import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { startDemoBackend } from '../demo-backend';
import { readOperator } from '../operators/readOperator';
import { PASSWORD } from '../src/platform/backend-client/startClient';
import { startPhone } from './phone/startPhone';
import { runExpo } from './runExpo';

const bundles = path.join(__dirname, '../.cache/phone-bundles');

function findScript(platform: string) {
  const folder = path.join(bundles, '_expo/static/js', platform);
  const [name = ''] = readdirSync(folder);
  return path.join(folder, name);
}

const textsOf = (value: unknown): string[] =>
  typeof value === 'object' && value ? Object.values(value).flatMap(textsOf) : [`${value}`];

/** Everybody can read what an app brings along: nothing that only its build needs belongs there. */
function checkSecrets(script: string) {
  const { version, buildNumber, ...secrets } = readOperator().native;
  const text = readFileSync(script, 'utf8');
  const found = textsOf(secrets).filter((secret) => text.includes(secret));
  assert.deepEqual(found, [], 'The app contains what only its build needs');
}

async function checkApps(url: string) {
  const { operatorCountry } = readOperator().backend;
  for (const platform of ['android', 'ios'] as const) {
    const script = findScript(platform);
    checkSecrets(script);
    const { press, see, type } = startPhone(platform, script, url);
    if (!operatorCountry) await press('Netherlands');
    await type('E-mail', 'full@demo.test');
    await press('Continue with email');
    await type('Password', PASSWORD);
    await press('Login');
    await see('AC/DC');
    await press('Menu');
    await press('RFID Cards');
    await press('Remove: Key ring');
    await see('Cancel');
  }
}

async function main() {
  process.env.BUILD_FOR = 'check';
  const { url, control } = await startDemoBackend({ port: 0 });
  for (const name of new Set(['demo', process.env.OPERATOR || 'demo'])) {
    process.env.OPERATOR = name;
    const systems = ['--platform', 'android', '--platform', 'ios'];
    runExpo(['export', '--no-bytecode', '--no-minify', ...systems, '--output-dir', bundles]);
    await checkApps(url);
    // Another operator's country may sign drivers in otherwise.
    control.changeState({ path: 'countries', value: {} });
  }
  // Neither phone nor backend would ever end.
  process.exit();
}

void main();
