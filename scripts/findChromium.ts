import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

/** The first draws no windows, and a journey costs a seventh less with it. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const APPLICATIONS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** The Chromium that CHROMIUM names or this machine has, or else gets. */
export function findChromium() {
  const program = process.env.CHROMIUM || findInstalled() || install();
  if (program) return program;
  throw new Error(
    'No Chromium was found, and none could be installed. Name one: CHROMIUM=/path/to/chromium npm test',
  );
}

function findInstalled() {
  const folders: string[] = (process.env.PATH ?? '').split(path.delimiter);
  const places = folders.flatMap((folder) => NAMES.map((name) => path.join(folder, name)));
  return [...places, ...APPLICATIONS, chromium.executablePath()].find(isProgram);
}

function isProgram(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function install() {
  console.log('Installing Chromium.');
  const run = (program: string, ...words: string[]) =>
    spawnSync(program, words, {
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      stdio: ['ignore', 'ignore', 'inherit'],
      shell: process.platform === 'win32',
    });

  // Debian's brings the libraries that it needs, but no letters for Japanese and Chinese.
  if (process.getuid?.() === 0 && isProgram('/usr/bin/apt-get')) {
    run('apt-get', '-qq', 'update');
    run('apt-get', '-qq', 'install', '--yes', 'chromium-headless-shell', 'fonts-noto-cjk');
  } else {
    run('npx', 'playwright', 'install', '--no-shell', 'chromium');
  }
  return findInstalled();
}
