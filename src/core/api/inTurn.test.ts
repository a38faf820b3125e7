import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { RequestError } from '@/platform/backend-client';

import { inTurn } from './inTurn';

const cache = {} as BaseQueryApi;

test.each([
  ['is refused', 'Refused', ['first', 'last']],
  ['has lost its user', new RequestError('', { method: '', url: '' }, 'ERR_LOGIN_OVER'), ['first']],
])('the next write waits for one that %s', async (_, error, expected) => {
  let answer = () => {};
  const done: string[] = [];
  const write = inTurn(
    async (wish: string) => {
      done.push(wish);
      if (wish === 'first') await new Promise<void>((resolve) => (answer = resolve));
      return wish === 'first' ? { error } : { data: wish };
    },
    () => 'default',
  );
  const writes = ['first', 'last'].map((wish) => write(wish, cache));
  await Promise.resolve();
  expect(done).toEqual(['first']);
  answer();
  await Promise.all(writes);
  expect(done).toEqual(expected);
});
