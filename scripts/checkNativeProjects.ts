import assert from 'node:assert/strict';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { runExpo } from './runExpo';

const root = path.join(__dirname, '..');

/** What native projects are made from, in a folder of its own: a developer's projects stay as they are. */
function copySettings(folder: string) {
  for (const name of ['app.config.ts', 'operators', 'package.json', 'plugins', 'tsconfig.json']) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
}

function checkProjects(folder: string) {
  runExpo(['prebuild', '--no-install'], folder);
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  const read = (name: string) => {
    const file = files.find((entry) => entry.name === name);
    assert(file, `${name} is missing`);
    return readFileSync(path.join(file.parentPath, name), 'utf8');
  };
  assert.match(read('MainActivity.kt'), /getMainComponentName\(\): String = "src"/);
  assert.match(read('AppDelegate.swift'), /withModuleName: "src"/);
}

/** A build without something that the operator's settings name stops and says what it lacks. */
function checkRefusals(folder: string) {
  const file = path.join(folder, 'operators', 'demo', 'operator.json');
  const operator = JSON.parse(readFileSync(file, 'utf8'));
  const refuse = (settings: object, lack: RegExp) => {
    writeFileSync(file, JSON.stringify({ ...operator, ...settings }));
    assert.throws(() => runExpo(['prebuild', '--no-install'], folder), lack);
  };
  refuse({ colour: { env: 'SECRET_THAT_NOBODY_SET' } }, /SECRET_THAT_NOBODY_SET/);
  refuse({ theme: { fonts: { fontFamily: 'Lato' } } }, /fonts\/Lato-Regular\.ttf/);
}

// The packages must be those that the toolchain was made for.
runExpo(['install', '--check']);
const folder = mkdtempSync(path.join(tmpdir(), 'native-'));
try {
  copySettings(folder);
  checkProjects(folder);
  checkRefusals(folder);
} finally {
  rmSync(folder, { recursive: true });
}
