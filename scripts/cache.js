const { createHash } = require('node:crypto');
const { mkdirSync, readdirSync, readFileSync, rmSync, statSync } = require('node:fs');
const { homedir } = require('node:os');
const path = require('node:path');

const DAY = 24 * 60 * 60 * 1000;
const root = path.join(__dirname, '..');

/** Leaves those of the last day: another process may still work with them. */
function removeOldFolders(parent) {
  for (const name of readdirSync(parent)) {
    const folder = path.join(parent, name);
    const age = Date.now() - (statSync(folder, { throwIfNoEntry: false })?.mtimeMs ?? Infinity);
    if (age > DAY) rmSync(folder, { recursive: true, force: true });
  }
}

/**
 * Where every clone on this machine finds what another has installed, compiled or checked: CI begins
 * in a new clone each time. Other packages, another Node.js and a new month begin anew.
 */
function findSharedCache() {
  const key = createHash('sha256')
    .update(`${process.version} ${new Date().toISOString().slice(0, 7)}`)
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex')
    .slice(0, 16);
  const parent = path.join(homedir(), '.cache', 'charging-app');
  const folder = path.join(parent, key);
  try {
    if (mkdirSync(folder, { recursive: true })) removeOldFolders(parent);
    return folder;
  } catch {
    // Without a home to write to, each clone works for itself.
    return path.join(root, '.cache', 'shared');
  }
}

module.exports = { removeOldFolders, sharedCache: findSharedCache() };
