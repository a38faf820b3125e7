import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { isLoginOver } from '@/platform/backend-client';

import { endOfLogin } from '../authentication/ofLogin';
import { inTurn } from './inTurn';

const cache = {} as BaseQueryApi;

let answer = () => {};
let done: string[];
const write = inTurn(
  async (wish: string) => {
    done.push(wish);
    if (wish === 'first') await new Promise<void>((resolve) => (answer = resolve));
    return wish === 'first' ? { error: 'Refused' } : { data: wish };
  },
  () => 'default',
);
beforeEach(() => (done = []));

test('the next write waits for an earlier one, also when that is refused', async () => {
  const writes = ['first', 'last'].map((wish) => write(wish, cache));
  await Promise.resolve();
  expect(done).toEqual(['first']);
  answer();
  await Promise.all(writes);
  expect(done).toEqual(['first', 'last']);
});

test('with a login ends what still waits, and the next driver waits for none of it', async () => {
  const [, last] = ['first', 'last'].map((wish) => write(wish, cache));
  await Promise.resolve();
  endOfLogin();
  await write('of the next driver', cache);
  answer();
  expect(isLoginOver((await last)!.error)).toBe(true);
  expect(done).toEqual(['first', 'of the next driver']);
});
