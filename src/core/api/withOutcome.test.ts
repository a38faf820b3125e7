/*
 * Checks what `withOutcome` answers when a write fails and only a look at the backend can tell
 * whether it was carried out. `pay` stands for writes that the backend's state proves by itself,
 * `buy` for those that only a comparison of before and after can prove. The reads are scripted in
 * order, and the number of writes shows whether something was asked for twice. Open wishes outlast
 * a call, so several tests press twice to see what the second call makes of the first.
 */
import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { RequestError } from '@/platform/backend-client';

import { endOfLogin } from '../authentication/ofLogin';
import { withOutcome } from './withOutcome';
import { isOutcomeUnknown, onceKnown, showNews } from './openWrites';

/**
 * It has neither a code nor a response, so it doesn't tell whether the backend has carried out the
 * write.
 */
const lost = new RequestError('Lost', { method: 'POST', url: '/pay' });
const cache = {} as BaseQueryApi;

/** What the backend has, and what becomes of each call. */
let paid: string[];
const write = jest.fn();
const read = jest.fn<Promise<string[]>, []>();

const pay = withOutcome((bill: string) => ({
  once: `payment of ${bill}`,
  write: () => write(bill),
  read,
  // Gives an answer other than the 'done' of the write, so a test sees which of the two it got.
  find: (bills: string[]) => bills.includes(bill) && `found ${bill}`,
}));

beforeEach(() => {
  paid = [];
  // Wishes are kept by login, so ending it keeps those of one test out of the next.
  endOfLogin();
  jest.resetAllMocks();
  // Looks at `paid` when called, so a test may change it between two calls. The reset above has
  // removed this too, along with answers still queued.
  read.mockImplementation(async () => paid);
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
  write.mockRejectedValue(lost);
  read.mockRejectedValue(new Error('No connection'));
  expect(isOutcomeUnknown((await pay('b', cache)).error)).toBe(true);
  // The open wish is looked up first. As that fails too, the outcome stays unknown and nothing is
  // written.
  expect(isOutcomeUnknown((await pay('b', cache)).error)).toBe(true);
  expect(write).toHaveBeenCalledTimes(1);

  read.mockImplementation(async () => ['b']);
  expect(await pay('b', cache)).toEqual({ data: 'found b' });
  expect(write).toHaveBeenCalledTimes(1);
  // Finding 'b' has settled the wish, so this is a new payment: it is written, lost and found
  // again.
  expect(await pay('b', cache)).toEqual({ data: 'found b' });
  expect(write).toHaveBeenCalledTimes(2);
});

const answerWith = (code?: string, response?: RequestError['response']) =>
  new RequestError('Failed', { method: 'GET', url: '/bills' }, code, response);
const refusal = answerWith(undefined, { status: 402, data: {} });
const unread = answerWith('ERR_BAD_RESPONSE');

/** Nothing but its news tell of a purchase: the same may have been bought before. */
const buy = withOutcome((bill: string) => ({
  once: bill,
  newsOf: 'bills',
  write: () => write(bill),
  read,
  // One more than before is needed: from ['c'] to ['c', 'c'] is 2 > 1 and found, while ['c'] both
  // times is 1 > 1 and not.
  find: (bills: string[], before: string[] = []) =>
    bills.filter((one) => one === bill).length > before.filter((one) => one === bill).length &&
    'found',
}));

/** The answers of the backend to "What is there?", in order. */
const tell = (...answers: (string[] | Error)[]) =>
  answers.forEach((answer) =>
    answer instanceof Error
      ? read.mockRejectedValueOnce(answer)
      : read.mockResolvedValueOnce(answer),
  );

const FAILED = 'failed';
const UNKNOWN = 'unknown';
/**
 * 'found' means that the purchase was seen in the list, 'done' that a write was answered.
 */
async function press() {
  const { error, ...answer } = await buy('c', cache);
  if (error) return isOutcomeUnknown(error) ? UNKNOWN : FAILED;
  return (answer as { data: string }).data;
}

// The reads come in this order: before the write, after its failure, at the second press. When it
// comes late, ['c'] twice gives a failure, then ['c', 'c'] is found without a second write. The
// last column counts the writes of both presses.
test.each([
  ['has come', [['c'], ['c', 'c']], 'found', 'done', 2],
  ['comes late', [['c'], ['c'], ['c', 'c']], FAILED, 'found', 1],
  ['never comes', [['c'], ['c'], ['c']], FAILED, 'done', 2],
  ["comes while it can't be read", [[], unread, ['c']], UNKNOWN, 'found', 1],
  ["never comes, and can't be read", [[], unread, unread], UNKNOWN, UNKNOWN, 1],
  ["can't be read any more once it has failed", [[], [], unread], FAILED, FAILED, 1],
  ['has nothing to compare, and is not there', [unread, [], []], FAILED, 'done', 2],
  ['has nothing to compare, and may be older', [unread, ['c'], ['c']], UNKNOWN, UNKNOWN, 1],
])('a purchase whose answer is lost %s', async (_, told, first, second, writes) => {
  tell(...told);
  // Only the first write is lost; a second one would be answered.
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  expect(await press()).toBe(first);
  expect(await press()).toBe(second);
  expect(write).toHaveBeenCalledTimes(writes);
});

test('what any read shows is told once, and the next purchase is another', async () => {
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  const { error } = await buy('c', cache);
  const correct = jest.fn();
  void onceKnown(error, correct);
  // The empty list settles nothing, the first ['c'] settles the wish and removes it, and the
  // second finds no wish to correct.
  for (const bills of [[], ['c'], ['c']]) showNews('bills', bills);
  expect(correct).toHaveBeenCalledTimes(1);

  paid = ['c'];
  expect(await press()).toBe('done');
});

test.each([
  ['has come', [unread, ['c']], true],
  ['never comes', [unread, []], false],
  ['stays unreadable', [unread, unread, unread], undefined],
])(
  'a driver who was told that nobody knows hears once that it %s',
  async (_, told, isFulfilled) => {
    jest.useFakeTimers();
    // The first two reads make the outcome unknown. The others follow after pauses of 3, 10 and 30
    // seconds, so ['c'] in second place is read at 13 seconds. All three pauses end at 43, within
    // the 60 that the clock is moved.
    tell([], unread, ...told);
    write.mockRejectedValueOnce(lost);
    const correct = jest.fn();
    const known = onceKnown((await buy('c', cache)).error, correct);
    await jest.advanceTimersByTimeAsync(60_000);
    await known;
    jest.useRealTimers();
    expect(correct.mock.calls).toEqual(isFulfilled === undefined ? [] : [[isFulfilled]]);
  },
);

test('news that come while a purchase is looked up in vain are told with the next', async () => {
  jest.useFakeTimers();
  // An empty list is still something to compare with, unlike a read that failed.
  tell([]);
  read.mockImplementationOnce(async () => {
    showNews('bills', ['c']);
    throw unread;
  });
  write.mockRejectedValueOnce(lost);
  const correct = jest.fn();
  void onceKnown((await buy('c', cache)).error, correct);
  // `onceKnown` has set `correct` before its first pause, so this news reaches the driver without
  // the clock moving.
  showNews('bills', ['c']);
  expect(correct.mock.calls).toEqual([[true]]);
  jest.useRealTimers();
});

test('what another purchase has brought is not taken for a lost one', async () => {
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  expect(await press()).toBe(FAILED);
  await buy('d', cache);
  // Had 'd' not been bought in between, this 'c' would be taken for the lost purchase. Now it is
  // written anew, as the third write.
  paid = ['c', 'd'];
  expect(await press()).toBe('done');
  expect(write).toHaveBeenCalledTimes(3);
});

// The read before the write fails. After a status of 500 the purchase goes ahead all the same;
// without a connection or a login nothing is written.
test.each([
  ['falls over', answerWith(undefined, { status: 500, data: {} }), 1],
  ["can't be reached", answerWith('ERR_NETWORK'), 0],
  ['knows the user no more', answerWith('ERR_LOGIN_OVER'), 0],
])('with nothing to tell news from, as the backend %s, %#', async (_, failure, writes) => {
  tell(failure);
  write.mockResolvedValue('done');
  expect(await press()).toBe(writes ? 'done' : FAILED);
  expect(write).toHaveBeenCalledTimes(writes);
});

test.each([
  ['before', [unread, ['c']]],
  ['after', [[], unread]],
])('a purchase that could not be looked up %s is another one the next day', async (_, told) => {
  tell(...told);
  paid = ['c'];
  write.mockRejectedValueOnce(lost).mockResolvedValue('done');
  expect(await press()).toBe(UNKNOWN);

  // Far beyond the 15 minutes for which `recall` returns a wish that depends on news, so the 'c'
  // in the list no longer matters.
  const tomorrow = Date.now() + 24 * 60 * 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  expect(await press()).toBe('done');
  clock.mockRestore();
});

test('a refusal that nothing has come of is settled', async () => {
  write.mockRejectedValueOnce(refusal).mockResolvedValue('done');
  expect(await pay('d', cache)).toEqual({ error: refusal });
  // The bill is there now, yet the answer is 'done' and not 'found d': the refused payment left no
  // wish to look up.
  paid = ['d'];
  expect(await pay('d', cache)).toEqual({ data: 'done' });
});

test("the next user's things tell nothing of a write whose login is over", async () => {
  const over = answerWith('ERR_LOGIN_OVER');
  write.mockRejectedValue(over);
  // A look at the list would find 'c', but it may belong to somebody else by now, so the error is
  // handed on as it is.
  paid = ['c'];
  expect(await pay('c', cache)).toEqual({ error: over });
});
