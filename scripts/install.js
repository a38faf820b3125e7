// Installs what is missing. Plain JavaScript without packages, since it runs before there are any.
const { spawnSync } = require('node:child_process');
const { existsSync, readFileSync, renameSync, rmSync } = require('node:fs');
const path = require('node:path');

const { sharedCache } = require('./cache');
const { mendPackages } = require('./mendPackages');

const root = path.join(__dirname, '..');
const modules = path.join(root, 'node_modules');

const packagesOf = (lock) => JSON.parse(readFileSync(path.join(root, lock), 'utf8')).packages;

/** Optional packages don't count: most of them are for other systems. */
function isInstalled() {
  if (!existsSync(path.join(modules, '.package-lock.json'))) return false;
  const present = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([place, { version, optional }]) => !place || optional || present[place]?.version === version,
  );
}

function run(command, ...args) {
  const shell = process.platform === 'win32';
  return spawnSync(command, args, { cwd: root, stdio: 'inherit', shell }).status === 0;
}

function install() {
  console.log('Installing packages. The first time it takes about a minute.');
  const how = existsSync(modules) ? ['install', '--no-save'] : ['ci'];
  // Packages that want a newer Node.js get it: it is one of them.
  const quietly = ['--prefer-offline', '--no-audit', '--no-fund', '--loglevel=error'];
  return run('npm', ...how, '--include=dev', '--ignore-scripts', ...quietly);
}

/** Linking what another clone has installed takes a second, installing it forty. */
function installForCI() {
  const kept = path.join(sharedCache, 'node_modules');
  if (existsSync(kept) && run('cp', '-al', kept, modules)) return true;
  if (!install()) return false;
  const draft = `${kept}.${process.pid}`;
  try {
    if (run('cp', '-al', modules, draft)) renameSync(draft, kept);
  } catch {
    // Another clone was faster.
    rmSync(draft, { recursive: true });
  }
  return true;
}

if (!isInstalled()) {
  const canLink = process.env.CI && !existsSync(modules);
  if (!(canLink ? installForCI() : install())) process.exit(1);
}
mendPackages(modules);
