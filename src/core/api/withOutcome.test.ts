import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { RequestError } from '@/platform/backend-client';

import { withOutcome } from './withOutcome';

const lost = new RequestError('Lost', { method: 'POST', url: '/pay' });
const cache = {} as BaseQueryApi;

/** What the backend has, and what becomes of each call. */
let paid: string[];
const write = jest.fn();
const read = jest.fn(async () => paid);

const pay = withOutcome((bill: string) => ({
  once: `payment of ${bill}`,
  write: () => write(bill),
  read,
  find: (bills: string[]) => bills.includes(bill) && `found ${bill}`,
}));

beforeEach(() => {
  paid = [];
  jest.clearAllMocks();
});

test.each([
  ['answered', [], { data: 'done' }, 0],
  ['carried out', ['carried out'], { data: 'found carried out' }, 1],
  ['lost', [], { error: lost }, 1],
])('a write that is %s', async (bill, bills, expected, reads) => {
  paid = bills;
  if (bill === 'answered') write.mockResolvedValue('done');
  else write.mockRejectedValue(lost);
  expect(await pay(bill, cache)).toEqual(expected);
  expect(read).toHaveBeenCalledTimes(reads);
});

test('what must not happen twice is looked for before it is asked for again', async () => {
  const unreadable = new Error('No connection');
  write.mockRejectedValue(lost);
  read.mockRejectedValue(unreadable);
  expect(await pay('b', cache)).toEqual({ error: lost });
  expect(await pay('b', cache)).toEqual({ error: unreadable });
  expect(write).toHaveBeenCalledTimes(1);

  read.mockImplementation(async () => ['b']);
  expect(await pay('b', cache)).toEqual({ data: 'found b' });
  expect(write).toHaveBeenCalledTimes(1);
  expect(await pay('b', cache)).toEqual({ data: 'found b' });
  expect(write).toHaveBeenCalledTimes(2);
});

test("the next user's things tell nothing of a write whose login is over", async () => {
  const over = new RequestError('Over', { method: 'POST', url: '/pay' }, 'ERR_LOGIN_OVER');
  write.mockRejectedValue(over);
  read.mockImplementation(async () => ['c']);
  expect(await pay('c', cache)).toEqual({ error: over });
});
