/*
 * Checks what Logger writes to the console, above all that failed web requests are cut down to a
 * short record. The console is replaced by spies, and the cases compare their complete calls.
 */
import { AxiosError, AxiosHeaders } from 'axios';

import { RequestError } from '@/platform/backend-client';

import { Logger } from './Logger';

const log = jest.spyOn(console, 'log').mockImplementation();
const warn = jest.spyOn(console, 'warn').mockImplementation();
// Forgets the calls of the case before, yet keeps the silent implementations.
beforeEach(() => jest.clearAllMocks());

const error = new Error('Broken');

test.each([
  ['an error', error, error],
  ['a text', 'Broken', 'LOGGER ERROR Broken'],
])('%s is logged, then all values are warned of', (_, first, logged) => {
  Logger.error(first, 42);
  expect(log.mock.calls).toEqual([['Error Logger'], [logged]]);
  expect(warn.mock.calls).toEqual([[first, 42]]);
});

/**
 * The same marker text sits in the query, the body, a header and the answer, so a leak from any of
 * them would break the exact comparison.
 */
const config = { method: 'post', url: 'https://host.test/oauth/token?code=s3cret' };
const request = {
  ...config,
  data: 's3cret',
  headers: new AxiosHeaders({ Authorization: 's3cret' }),
};
const answer = { status: 400, data: { message: 's3cret' } };
const response = { ...answer, statusText: '', headers: {}, config: request };

test.each([
  new RequestError('Refused', config, undefined, answer),
  new AxiosError('Refused', undefined, request, undefined, response),
])(
  'of a failed web request no more is logged than which one it was and how it ended',
  (failure) => {
    // Host and query are gone from the path, and the message is the error's own, not the one in
    // the answer.
    const record = { method: 'post', path: '/oauth/token', status: 400, message: 'Refused' };
    Logger.error(failure);
    Logger.log('Sign-in', failure);
    expect(log.mock.calls).toEqual([['Error Logger'], [record], ['Sign-in', record]]);
    expect(warn.mock.calls).toEqual([[record]]);
  },
);
