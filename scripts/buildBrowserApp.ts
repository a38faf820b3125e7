import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { readOperator } from '../operators/readOperator';
import { orExit } from '../operators/Unbuildable';
import { writeCatalogues } from '../src/translations/writeCatalogues';
import { removeOldFolders } from './cache';
import { runExpo } from './runExpo';
import { splitFirstScript } from './splitFirstScript';

const SETTINGS = [
  '.cache/catalogues/index.web.js',
  'app.config.ts',
  'babel.config.js',
  'index.tsx',
  'metro.config.js',
  'package-lock.json',
  'scripts/splitFirstScript.ts',
];

const root = path.join(__dirname, '..');
const builds = path.join(root, '.cache', 'browser-app');
const catalogues = path.join(root, '.cache', 'catalogues');

// The texts of all languages but English are files that the browser fetches.
const isSource = (file: string) =>
  !/\.(test\.tsx?|md)$|translations.(?!en\b)[\w-]+.[\w-]+\.json$/.test(file);

const filesIn = (folder: string) =>
  readdirSync(path.join(root, folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => path.relative(root, path.join(entry.parentPath, entry.name)))
    .filter(isSource);

/** The folder of the browser app as its sources stand now; what was built before isn't built again. */
export function buildBrowserApp() {
  writeCatalogues();
  const kept = path.join(builds, fingerprint());
  const build = existsSync(kept) ? kept : buildAnew(kept);
  renewTexts(build);
  return build;
}

function buildAnew(build: string) {
  console.log('Building the browser app. The first time it takes about 20 seconds.');
  const fresh = `${build}.${process.pid}`;
  exportBrowserApp(fresh);
  removeOldFolders(builds);
  // Sources that changed meanwhile make a mixture: good enough for this run, not for later ones.
  if (existsSync(build) || path.join(builds, fingerprint()) !== build) return fresh;
  renameSync(fresh, build);
  return build;
}

export function exportBrowserApp(folder: string) {
  runExpo(['export', '--platform', 'web', '--output-dir', folder], {
    env: { BUILD_FOR: 'browser' },
  });
  splitFirstScript(folder);
}

/** New texts of a language need no new build. */
function renewTexts(build: string) {
  const scripts = path.join(build, '_expo', 'static', 'js', 'web');
  for (const name of readdirSync(scripts)) {
    const texts = path.join(catalogues, name.replace(/-[0-9a-f]{32}\.js$/, '.json'));
    if (!existsSync(texts)) continue;
    const script = path.join(scripts, name);
    const old = readFileSync(script, 'utf8');
    const renewed = old.replace(/(?<=exports=).*(?=},\d+,\[\]\);)/s, () =>
      readFileSync(texts, 'utf8'),
    );
    if (renewed === old) continue;
    // Another run may be reading it.
    writeFileSync(`${script}.${process.pid}`, renewed);
    renameSync(`${script}.${process.pid}`, script);
  }
}

function fingerprint() {
  const hash = createHash('sha256').update(JSON.stringify(orExit(readOperator)('browser')));
  for (const file of [...SETTINGS, ...filesIn('src').sort(), ...filesIn('operators').sort()]) {
    hash.update(file).update(readFileSync(path.join(root, file)));
  }
  return hash.digest('hex').slice(0, 16);
}
