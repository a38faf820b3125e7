/*
 * Tells where an operator's bundles lie and picks one system's script, the first name listed in
 * its folder.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import type { Platform } from './findComponents';

export const systems: Platform[] = ['android', 'ios'];

/** Where an operator's apps are bundled. */
export const folderOf = (operator: string) =>
  path.join(__dirname, '../../.cache/phone-bundles', operator);

export function findScript(operator: string, system: Platform) {
  const folder = path.join(folderOf(operator), '_expo/static/js', system);
  // An empty folder gives the folder's own path; a missing one throws.
  const [name = ''] = readdirSync(folder);
  return path.join(folder, name);
}
