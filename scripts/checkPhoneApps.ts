import { readdirSync } from 'node:fs';
import path from 'node:path';

import { startDemoBackend } from '../demo-backend';
import { PASSWORD } from '../src/platform/backend-client/startClient';
import { startPhone } from './phone/startPhone';

function findScript(platform: string) {
  const folder = path.join(__dirname, '../.cache/phone-bundles/_expo/static/js', platform);
  const [name = ''] = readdirSync(folder);
  return path.join(folder, name);
}

async function main() {
  const { url } = await startDemoBackend({ port: 0 });
  for (const platform of ['android', 'ios']) {
    const { press, see, type } = startPhone(findScript(platform), url);
    await press('Netherlands');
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
  // Neither phone nor backend would ever end.
  process.exit();
}

void main();
