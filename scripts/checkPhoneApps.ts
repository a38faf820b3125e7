import { fork } from 'node:child_process';
import path from 'node:path';

import { folderOf, systems } from './phone/findScript';
import { runExpo } from './runExpo';

function bundle(operator: string) {
  const words = ['export', '--no-bytecode', '--no-minify'];
  const wanted = systems.flatMap((system) => ['--platform', system]);
  runExpo([...words, ...wanted, '--output-dir', folderOf(operator)], {
    env: { OPERATOR: operator },
  });
}

// The phone's live updates. Node.js has it by itself only since version 22.
const execArgv = [...process.execArgv, '--experimental-websocket'];

/** Gives whether all is well on a phone of that system. */
const check = (words: string[]) =>
  new Promise<boolean>((resolve) =>
    fork(path.join(__dirname, 'phone/checkPhone.ts'), words, { execArgv }).on('exit', (code) =>
      resolve(!code),
    ),
  );

async function main() {
  process.env.BUILD_FOR = 'check';
  const operators = [...new Set(['demo', process.env.OPERATOR || 'demo'])];
  operators.forEach(bundle);
  const [screens = ''] = process.argv.slice(2);
  // Side by side: each has a processor for itself, as the phones of two drivers.
  const results = await Promise.all(
    systems.map((system) => check([system, operators.join(), screens])),
  );
  process.exitCode = results.every(Boolean) ? 0 : 1;
}

void main();
