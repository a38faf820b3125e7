import { RequestError } from '@/platform/backend-client';

import { getResponseErrorMessage, isMessageNonEmpty } from './getResponseErrorMessage';

const config = { method: 'POST', url: '/profile' };
const data = { message: 'Please check', errors: { email: ['Taken', 'Odd'] } };

test.each([
  ['nothing', null, null],
  ['a text', 'Broken', null],
  ["a program's error", new TypeError("Cannot read properties of null (reading 'id')"), null],
  ['a request without an answer', new RequestError('Lost', config), null],
  [
    'a refused request',
    new RequestError('Refused', config, undefined, { status: 422, data }),
    { message: data.message, fieldErrors: data.errors },
  ],
])('%s', (_, error, expected) => {
  expect(getResponseErrorMessage(error)).toEqual(expected);
});

test('blanks are no message', () => {
  expect([' \n', ' a '].map(isMessageNonEmpty)).toEqual([false, true]);
});
