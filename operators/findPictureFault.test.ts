/** @jest-environment node */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { findPictureFault } from './findPictureFault';

/**
 * Without an encoding this gives a Buffer, which `findPictureFault` needs to compare and measure
 * bytes.
 */
const read = (file: string) => readFileSync(path.join(__dirname, 'demo', file));
const icon = read('icon.png');
/**
 * A copy, since the write below changes bytes in place and other cases need `icon` whole.
 */
const small = Buffer.from(icon);
// A PNG holds its width at byte 16 and its height at byte 20, so this one claims 1024 × 512.
small.writeUInt32BE(512, 20);

test.each<[string, string, Buffer, Buffer | undefined, string | undefined]>([
  ['an own one', 'icon.png', icon, read('splash.png'), undefined],
  ['a photo', 'onboarding.jpg', read('onboarding.jpg'), undefined, undefined],
  ['a drawn logo', 'Logo.tsx', read('Logo.tsx'), undefined, undefined],
  ['a logo by name', 'Logo.tsx', Buffer.from('export { Logo };'), undefined, 'default export'],
  ["the demo operator's", 'icon.png', icon, read('icon.png'), "is the demo operator's."],
  ['one that is too low', 'icon.png', small, undefined, '1024 × 1024'],
  ['half a download', 'icon.png', icon.subarray(0, 3000), undefined, 'a whole PNG'],
  ['a photo by the name of a PNG', 'icon.png', read('onboarding.jpg'), undefined, 'a whole PNG'],
  ['an empty file', 'icon.png', Buffer.alloc(0), undefined, 'a whole PNG'],
])('%s', (_, file, picture, demos, expected) => {
  const fault = findPictureFault(file, picture, demos);
  // Where no fault is expected, `&&` passes undefined on, and the result has to be undefined, too.
  expect(fault).toEqual(expected && expect.stringContaining(expected));
});
