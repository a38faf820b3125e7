/*
 * Runs `tryAnswers` once for each row of `everFailed`, on a phone of its own and only with the
 * kinds of answer which that row names.
 */
import { expect, test } from '../harness';
import { createPhone } from './createPhone';
import { everFailed, screens } from './screens';
import { tryAnswers } from './tryAnswers';

for (const [name, operation, wanted, reason] of everFailed) {
  test(`${name}: ${operation} (${reason})`, async ({ context, backend }) => {
    const screen = screens.find((candidate) => candidate.name === name)!;
    const phone = await createPhone(await context.newPage(), backend);
    expect(await tryAnswers(phone, backend, screen, operation, wanted)).toEqual([]);
  });
}
