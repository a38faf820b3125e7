import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import path from 'node:path';

import { readOperator } from '../operators/readOperator';
import { removeOldFolders } from './removeOldFolders';
import { runExpo } from './runExpo';

const SETTINGS = [
  'app.config.ts',
  'babel.config.js',
  'index.tsx',
  'metro.config.js',
  'package-lock.json',
];

const root = path.join(__dirname, '..');
const builds = path.join(root, '.cache', 'browser-app');

const isSource = (file: string) => !/\.(test\.tsx?|md)$/.test(file);

const filesIn = (folder: string) =>
  readdirSync(path.join(root, folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && isSource(entry.name))
    .map((entry) => path.relative(root, path.join(entry.parentPath, entry.name)));

/** The folder of the browser app as its sources stand now; what was built before isn't built again. */
export function buildBrowserApp() {
  const build = path.join(builds, fingerprint());
  if (existsSync(build)) return build;

  console.log('Building the browser app. The first time it takes about 20 seconds.');
  const fresh = `${build}.${process.pid}`;
  runExpo(['export', '--platform', 'web', '--output-dir', fresh]);
  removeOldFolders(builds);
  // Sources that changed meanwhile make a mixture: good enough for this run, not for later ones.
  if (existsSync(build) || path.join(builds, fingerprint()) !== build) return fresh;
  renameSync(fresh, build);
  return build;
}

function fingerprint() {
  const hash = createHash('sha256').update(JSON.stringify(readOperator()));
  for (const file of [...SETTINGS, ...filesIn('src').sort(), ...filesIn('operators').sort()]) {
    hash.update(file).update(readFileSync(path.join(root, file)));
  }
  return hash.digest('hex').slice(0, 16);
}
