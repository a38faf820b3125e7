import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { startDemoBackend } from '../demo-backend';
import { readOperator } from '../operators/readOperator';
import { PASSWORD } from '../src/platform/backend-client/startClient';
import { startPhone } from './phone/startPhone';
import { runExpo } from './runExpo';

const folderOf = (operator: string) => path.join(__dirname, '../.cache/phone-bundles', operator);

function bundle(operator: string) {
  const systems = ['--platform', 'android', '--platform', 'ios'];
  const words = ['export', '--no-bytecode', '--no-minify', ...systems];
  runExpo([...words, '--output-dir', folderOf(operator)], { env: { OPERATOR: operator } });
}

function findScript(operator: string, platform: string) {
  const folder = path.join(folderOf(operator), '_expo/static/js', platform);
  const [name = ''] = readdirSync(folder);
  return path.join(folder, name);
}

/** Everybody can read what an app brings along: nothing that only its build needs belongs there. */
function checkSecrets(script: string) {
  const { backend, integration, native } = readOperator();
  const { androidMapsKey, iosMapsKey, appleTeamId, androidSigning } = native;
  const ofRelease = Object.values(androidSigning ?? {}).map(({ env }) => process.env[env]);
  const text = readFileSync(script, 'utf8');
  // The search for places may have the same key as a map.
  const settings = JSON.stringify({ backend, integration });
  const found = [androidMapsKey, iosMapsKey, appleTeamId, ...ofRelease].filter(
    (secret) => secret && text.includes(secret) && !settings.includes(secret),
  );
  assert.deepEqual(found, [], 'The app contains what only its build needs');
}

async function checkApps(operator: string, url: string) {
  process.env.OPERATOR = operator;
  const { operatorCountry } = readOperator().backend;
  for (const platform of ['android', 'ios'] as const) {
    const script = findScript(operator, platform);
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
  const operators = new Set(['demo', process.env.OPERATOR || 'demo']);
  // All of them first: this process stands still meanwhile, and so would the backend.
  operators.forEach(bundle);
  const { url, control } = await startDemoBackend({ port: 0 });
  for (const operator of operators) {
    await checkApps(operator, url);
    // Another operator's country may sign drivers in otherwise.
    control.changeState({ path: 'countries', value: {} });
  }
  // Neither phone nor backend would ever end.
  process.exit();
}

void main();
