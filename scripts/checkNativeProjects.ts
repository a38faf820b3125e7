import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { runExpo } from './runExpo';

const root = path.join(__dirname, '..');

/** Makes both native projects in a folder of their own: a developer's stay as they are. */
function checkNativeProjects(folder: string) {
  for (const name of ['app.config.ts', 'operators', 'package.json', 'plugins', 'tsconfig.json']) {
    cpSync(path.join(root, name), path.join(folder, name), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'), 'junction');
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

// The packages must be those that the toolchain was made for.
runExpo(['install', '--check']);
const folder = mkdtempSync(path.join(tmpdir(), 'native-'));
try {
  checkNativeProjects(folder);
} finally {
  rmSync(folder, { recursive: true });
}
