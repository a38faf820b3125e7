/*
 * Tries all kinds of answer to each operation that a screen lists, one test per pair. Titles must
 * differ, so no screen may list an operation under both reads and writes.
 */
import { expect, test } from '../harness';
import { createPhone } from './createPhone';
import { allKinds } from './kinds';
import { screens, type OperationName } from './screens';
import { tryAnswers } from './tryAnswers';

for (const screen of screens) {
  const operations = [...(screen.reads ?? []), ...Object.keys(screen.writes ?? {})];
  for (const operation of operations as OperationName[]) {
    test(`${screen.name}: ${operation}`, async ({ context, backend }) => {
      const phone = await createPhone(await context.newPage(), backend);
      expect(await tryAnswers(phone, backend, screen, operation, allKinds)).toEqual([]);
    });
  }
}
