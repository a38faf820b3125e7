import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';

import { startDemoBackend, type DemoBackend } from '../../demo-backend';
import { screens } from '../../journeys/answers/screens';
import { readOperator } from '../../operators/readOperator';
import { PASSWORD } from '../../src/platform/backend-client/startClient';
import type { Platform } from './findComponents';
import { findScript } from './findScript';
import { fail, faults } from './nativeKits';
import { openScreen } from './openScreen';
import { startPhone } from './startPhone';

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

/** A new driver's first steps, as the operator has set them up. */
async function signIn(platform: Platform, file: string, { url, control }: DemoBackend) {
  // Another operator's country may sign drivers in otherwise.
  if (process.env.OPERATOR !== 'demo') control.changeState({ path: 'countries', value: {} });
  const { press, see, type, turnOff } = startPhone({ platform, file, backendUrl: url });
  try {
    if (!readOperator().backend.operatorCountry) await press('Netherlands');
    await type('E-mail', 'full@demo.test');
    await press('Continue with email');
    await type('Password', PASSWORD);
    await press('Login');
    await see('Search');
  } finally {
    turnOff();
  }
}

/** What goes wrong everywhere shows soon, and each try takes its time. */
const ENOUGH = 10;

async function main([platform, operators, wanted = '']: string[]) {
  const system = platform as Platform;
  const backend = await startDemoBackend({ port: 0 });
  let failures = 0;
  async function check(name: string, run: () => Promise<string[] | void>) {
    if (failures === ENOUGH) return;
    faults.clear();
    const found = (await run().catch(fail)) ?? [];
    const all = [...faults, ...found];
    if (!all.length) return;
    failures += 1;
    console.error(`${system}, ${name}:\n  ${all.join('\n  ')}`);
  }

  for (const operator of operators!.split(',')) {
    process.env.OPERATOR = operator;
    const file = findScript(operator, system);
    await check(`the app of "${operator}"`, async () => {
      checkSecrets(file);
      await signIn(system, file, backend);
    });
  }

  const app = { platform: system, file: findScript('demo', system) };
  for (const screen of screens.filter(({ name }) => name.includes(wanted))) {
    // Such as a question in a sheet. A form is the screen itself.
    const further = Object.entries(screen.writes ?? {}).filter(
      ([, steps = []]) => steps.length > 1 && typeof steps.at(-2) !== 'object',
    );
    if (!further.length) await check(screen.name, () => openScreen(screen, app, backend));
    for (const [operation, steps] of further) {
      await check(`${screen.name}, ${operation}`, () => openScreen(screen, app, backend, steps));
    }
  }
  // Neither phone nor backend would ever end.
  process.exit(failures ? 1 : 0);
}

process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);
main(process.argv.slice(2)).catch((fault) => {
  console.error(fault);
  process.exit(1);
});
