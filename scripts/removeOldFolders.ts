import { readdirSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';

const DAY = 24 * 60 * 60 * 1000;

/** Leaves those of the last day: another process may still work with them. */
export function removeOldFolders(parent: string) {
  for (const name of readdirSync(parent)) {
    const folder = path.join(parent, name);
    const age = Date.now() - (statSync(folder, { throwIfNoEntry: false })?.mtimeMs ?? Infinity);
    if (age > DAY) rmSync(folder, { recursive: true, force: true });
  }
}
