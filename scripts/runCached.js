// runCached FILE PROGRAM [WORD...]: runs a program that keeps in .cache/FILE what it has checked. In a
// new clone it goes on from where the last one on this machine has got to.
const { spawnSync } = require('node:child_process');
const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { sharedCache } = require('./cache');

const root = path.join(__dirname, '..');
const [name, program, ...words] = process.argv.slice(2);
const own = path.join(root, '.cache', name);
const shared = path.join(sharedCache, name);

/** Some programs write the whole name of each file, as JSON does. */
const rootAsWritten = JSON.stringify(root).slice(1, -1);

function copy(from, to, replaced, replacement) {
  if (!existsSync(from)) return;
  mkdirSync(path.dirname(to), { recursive: true });
  // Clones that run side by side must never read half a file.
  const draft = `${to}.${process.pid}`;
  writeFileSync(draft, readFileSync(from, 'utf8').replaceAll(replaced, replacement));
  renameSync(draft, to);
}

if (!existsSync(own)) copy(shared, own, '<root>', rootAsWritten);
const { status } = spawnSync(program, words, {
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
copy(own, shared, rootAsWritten, '<root>');
process.exit(status ?? 1);
