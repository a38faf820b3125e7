// Installs what is missing. Plain JavaScript without packages, since it runs before there are any.
const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, mkdirSync, readFileSync, renameSync, rmSync } = require('node:fs');
const { homedir } = require('node:os');
const path = require('node:path');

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
  const quietly = ['--prefer-offline', '--no-audit', '--no-fund'];
  return run('npm', ...how, '--include=dev', '--ignore-scripts', ...quietly);
}

/** CI begins in a fresh clone each time: linking its last install takes a second, a new one forty. */
function installForCI() {
  const store = path.join(homedir(), '.cache', 'charging-app-ci');
  const lock = readFileSync(path.join(root, 'package-lock.json'));
  const kept = path.join(store, createHash('sha256').update(lock).digest('hex').slice(0, 16));
  if (existsSync(kept) && run('cp', '-al', kept, modules)) return true;
  if (!install()) return false;

  rmSync(store, { recursive: true, force: true });
  mkdirSync(store, { recursive: true });
  if (run('cp', '-al', modules, `${kept}.new`)) renameSync(`${kept}.new`, kept);
  return true;
}

if (!isInstalled()) {
  const canLink = process.env.CI && !existsSync(modules);
  if (!(canLink ? installForCI() : install())) process.exit(1);
}
