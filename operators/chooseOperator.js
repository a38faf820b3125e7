const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { Unbuildable } = require('./Unbuildable');

const root = path.join(__dirname, '..');

/** Written into a native project when it is made (plugins/with-operator.ts). */
const MARK = 'operator.txt';

/**
 * The systems for whose native project this process works. Xcode and Gradle start two commands, and neither knows of
 * OPERATOR unless it was started from a terminal: one bundles the app, the other writes what it is called.
 */
function findSystems([, script = '', command = '', ...words]) {
  if (command === 'export:embed') return [words[words.indexOf('--platform') + 1]];
  if (command.startsWith('run:')) return [command.slice('run:'.length)];
  if (command === 'prebuild') return words.includes('--clean') ? [] : ['android', 'ios'];
  return /expo-constants.scripts/.test(script) ? [words[1]] : [];
}

/** The operator that a native project was made for, if there is one. */
function readMark(system) {
  if (!existsSync(path.join(root, system))) return [];
  const mark = path.join(root, system, MARK);
  return [{ system, owner: existsSync(mark) ? readFileSync(mark, 'utf8').trim() : undefined }];
}

/** The operator that OPERATOR names, or whose native project is being built. */
function chooseOperator(words = process.argv) {
  const projects = findSystems(words).flatMap(readMark);
  const name = process.env.OPERATOR || projects[0]?.owner || 'demo';
  const other = projects.find(({ owner }) => owner !== name);
  if (!other) return name;
  const whose = other.owner ? `of operator "${other.owner}"` : 'of an unknown operator';
  throw new Unbuildable(
    `The folder "${other.system}" holds the project ${whose}, and this build is for "${name}". ` +
      `Make it anew: OPERATOR=${name} npx expo prebuild --clean`,
  );
}

module.exports = { chooseOperator, MARK };
