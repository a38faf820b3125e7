/*
 * Checks the repository for import cycles, linter findings and formatting, and sets a failing exit
 * code if there are any. Cycles lie between files, so they are looked for on each run. The other
 * two checks see only files whose key isn't in the shared list yet; the keys of files that pass
 * both are added there, so that the next run skips them.
 */
import { createHash } from 'node:crypto';
import { appendFileSync, existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { sharedCache } from './cache';
import { findImportCycles } from './findImportCycles';

const ROOT = path.join(__dirname, '..');
const NOT_OURS = ['.cache', '.expo', '.git', 'android', 'dist', 'ios', 'node_modules'];
const SETTINGS = ['.prettierignore', '.prettierrc', 'eslint.config.js'];

/** Has a line for each file in which nothing was found, in whichever clone on this machine. */
const FAULTLESS = path.join(sharedCache, 'faultless');

/**
 * Unwanted folders drop out at the top level, before anything in them is read. A folder of the
 * same name deeper down stays in.
 */
const listFiles = () =>
  readdirSync(ROOT, { withFileTypes: true })
    .filter(({ name }) => !NOT_OURS.includes(name))
    .flatMap((entry) =>
      entry.isDirectory()
        ? readdirSync(path.join(ROOT, entry.name), { recursive: true, withFileTypes: true })
        : entry,
    )
    .filter((entry) => entry.isFile())
    .map((entry) => path.relative(ROOT, path.join(entry.parentPath, entry.name)));

/** Only what has changed: the linter and the formatter take their time. */
function listUnknown() {
  const known = new Set(existsSync(FAULTLESS) ? readFileSync(FAULTLESS, 'utf8').split('\n') : []);
  const read = (file: string) => readFileSync(path.join(ROOT, file));
  // Part of each key: a change to one of these makes every file unknown again.
  const settings = SETTINGS.map(read);
  // The path counts too, as the rules can differ by it. It is relative to the root, so that clones
  // in different folders get the same key.
  const keyOf = (file: string) =>
    [...settings, file, read(file)]
      .reduce((hash, part) => hash.update(part), createHash('sha1'))
      .digest('hex');
  return new Map(
    listFiles()
      .map((file) => [file, keyOf(file)] as const)
      .filter(([, key]) => !known.has(key)),
  );
}

/** Says what the linter finds, and gives the files. */
async function lint(files: string[]) {
  // Loaded here and not at the top, so that a run without changed files does without it.
  const { ESLint } = await import('eslint');
  const eslint = new ESLint({ cwd: ROOT });
  const areIgnored = await Promise.all(files.map((file) => eslint.isPathIgnored(file)));
  // Ignored files have to go: named outright, they would each bring a warning, and a warning is
  // enough to count as faulty below.
  const sources = files.filter((_, index) => !areIgnored[index]);
  if (!sources.length) return [];
  const faulty = (await eslint.lintFiles(sources)).filter(({ messages }) => messages.length);
  const formatter = await eslint.loadFormatter();
  if (faulty.length) console.error(await formatter.format(faulty));
  return faulty.map(({ filePath }) => path.relative(ROOT, filePath));
}

/** The files that the formatter would change. */
async function findUnformatted(files: string[]) {
  const { check, getFileInfo, resolveConfig } = await import('prettier');
  const areFormatted = await Promise.all(
    files.map(async (file) => {
      const filepath = path.join(ROOT, file);
      const ignorePath = path.join(ROOT, '.prettierignore');
      const { ignored, inferredParser } = await getFileInfo(filepath, { ignorePath });
      // A file that no parser fits counts as formatted, and so can become known like the others.
      if (ignored || !inferredParser) return true;
      return check(readFileSync(filepath, 'utf8'), {
        ...(await resolveConfig(filepath)),
        filepath,
      });
    }),
  );
  return files.filter((_, index) => !areFormatted[index]);
}

async function main() {
  const cycles = findImportCycles();
  cycles.forEach((cycle) => console.error(`These import each other:\n     ${cycle}\n`));
  if (cycles.length) {
    console.error('Move what both need into a module below them, or let the caller hand it in.\n');
  }

  const unknown = listUnknown();
  const files = [...unknown.keys()];
  const faulty = files.length ? await lint(files) : [];
  const unformatted = files.length ? await findUnformatted(files) : [];
  if (unformatted.length) console.error(`Format: npx prettier --write ${unformatted.join(' ')}`);

  // What failed must stay unknown, or the next run would pass over it.
  [...faulty, ...unformatted].forEach((file) => unknown.delete(file));
  appendFileSync(FAULTLESS, [...unknown.values()].map((key) => `${key}\n`).join(''));
  if (cycles.length || faulty.length || unformatted.length) process.exitCode = 1;
}

void main();
