import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { RequestError } from '@/platform/backend-client';

import { isOutcomeUnknown, withOutcome } from './withOutcome';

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

test('news tell of a write, also after one of which nobody could tell', async () => {
  const bills = ['c'];
  const buy = withOutcome((bill: string) => ({
    once: bill,
    isNews: true,
    write: () => write(bill),
    read,
    find: (told: string[], before?: string[]) => !!before && told.length > before.length,
  }));
  read.mockImplementation(async () => [...bills]);
  write.mockImplementation(async () => {
    bills.push('c');
    read.mockRejectedValueOnce(new Error('No connection'));
    throw lost;
  });
  expect(await buy('c', cache)).toEqual({ error: lost });
  expect(await buy('c', cache)).toEqual({ data: true });
  expect(write).toHaveBeenCalledTimes(1);
});

const failWith = (code?: string, response?: RequestError['response']) =>
  new RequestError('Failed', { method: 'GET', url: '/bills' }, code, response);

test.each([
  ['falls over', failWith(undefined, { status: 500, data: {} }), 1, true],
  ['answers nonsense', failWith('ERR_BAD_RESPONSE'), 1, true],
  ["can't be reached", failWith('ERR_NETWORK'), 0, false],
  ['knows the user no more', failWith('ERR_LOGIN_OVER'), 0, false],
])('with nothing to tell news from, as the backend %s', async (_, unread, writes, isUnknown) => {
  const buy = withOutcome(() => ({ isNews: true, write, read, find: () => 'found' }));
  read.mockRejectedValueOnce(unread);
  write.mockRejectedValue(lost);
  const { error } = await buy(undefined, cache);
  expect(write).toHaveBeenCalledTimes(writes);
  expect(isOutcomeUnknown(error)).toBe(isUnknown);
});

const buyAnother = withOutcome((bill: string) => ({
  once: `${bill}, as nothing tells`,
  isNews: true,
  write: () => write(bill),
  read,
  find: (bills: string[], before: string[] = []) =>
    bills.includes(bill) && !before.includes(bill) && 'found',
}));

test.each([
  ['shows nothing of its kind', async () => ['b'], 2],
  ['shows what may be older', async () => ['b', 'c'], 1],
  ["can't be read, either", async () => Promise.reject(failWith('ERR_BAD_RESPONSE')), 1],
])('after a try of which nobody can tell, what %s', async (_, told, writes) => {
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  read.mockRejectedValueOnce(failWith('ERR_BAD_RESPONSE')).mockImplementation(told);
  expect(isOutcomeUnknown((await buyAnother('c', cache)).error)).toBe(true);

  const { error } = await buyAnother('c', cache);
  expect(isOutcomeUnknown(error)).toBe(writes === 1);
  expect(write).toHaveBeenCalledTimes(writes);
  expect(await buyAnother('c', cache)).toEqual({ data: 'done' });
  expect(write).toHaveBeenCalledTimes(writes + 1);
});

test.each([
  ['before', 0],
  ['after', 1],
])('a purchase that could not be looked up %s is another one the next day', async (_, reads) => {
  read.mockImplementation(async () => ['c']);
  if (reads) read.mockResolvedValueOnce([]);
  read.mockRejectedValueOnce(failWith('ERR_BAD_RESPONSE'));
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  expect(isOutcomeUnknown((await buyAnother('c', cache)).error)).toBe(true);

  const tomorrow = Date.now() + 24 * 60 * 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  expect(await buyAnother('c', cache)).toEqual({ data: 'done' });
  clock.mockRestore();
});

test('a refusal that nothing has come of is settled', async () => {
  const refusal = new RequestError('No', { method: 'POST', url: '/pay' }, undefined, {
    status: 402,
    data: {},
  });
  read.mockImplementation(async () => paid);
  write.mockRejectedValue(refusal);
  expect(await pay('d', cache)).toEqual({ error: refusal });
  paid = ['d'];
  write.mockResolvedValue('done');
  expect(await pay('d', cache)).toEqual({ data: 'done' });
});

test("the next user's things tell nothing of a write whose login is over", async () => {
  const over = new RequestError('Over', { method: 'POST', url: '/pay' }, 'ERR_LOGIN_OVER');
  write.mockRejectedValue(over);
  read.mockImplementation(async () => ['c']);
  expect(await pay('c', cache)).toEqual({ error: over });
});
