const { createHash } = require('node:crypto');
const { mkdirSync, readFileSync } = require('node:fs');
const { homedir } = require('node:os');
const path = require('node:path');

const root = path.join(__dirname, '..');

/**
 * The folder in which every clone on this machine finds what another has compiled or checked: CI
 * begins in a new clone each time. Other packages or another Node.js begin anew.
 */
function findSharedCache() {
  const key = createHash('sha256')
    .update(process.version)
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex')
    .slice(0, 16);
  const folder = path.join(homedir(), '.cache', 'charging-app', key);
  try {
    mkdirSync(folder, { recursive: true });
    return folder;
  } catch {
    // Without a home to write to, each clone works for itself.
    return path.join(root, '.cache', 'shared');
  }
}

module.exports = { sharedCache: findSharedCache() };
