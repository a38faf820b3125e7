/*
 * Runs once before the journeys: it builds the browser app, passes the result on through the
 * environment and clears away old runs' folders.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';

import type { FullConfig } from '@playwright/test';

import { buildBrowserApp } from '../scripts/buildBrowserApp';
import { removeOldFolders } from '../scripts/cache';

/** All journeys try the app as its sources stand now. */
export default function setUp({ projects: [project] }: FullConfig) {
  process.env.BROWSER_APP = buildBrowserApp();
  // The folder above this run's own, which holds those of other runs too.
  const pictures = path.dirname(project!.outputDir);
  if (existsSync(pictures)) removeOldFolders(pictures);
  console.log(`Pictures of this run: ${path.relative('.', project!.outputDir)}`);
}
