import { spawn } from 'node:child_process';

const OPENERS: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: ['open'],
  win32: ['cmd', '/c', 'start', ''],
};

/** Says where the app is and how to sign in, and opens a window unless BROWSER says "none". */
export function showApp(url: string) {
  const address = `${url}/phone`;
  console.log(`
  The app       ${address}
  Your e-mail   full@demo.test
  Password      Passw0rd!

  Ctrl+C ends it.
`);
  if (process.env.BROWSER === 'none') return;
  const [command = '', ...words] = [...(OPENERS[process.platform] ?? ['xdg-open']), address];
  // A machine without a desktop has the address above.
  spawn(command, words, { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}
