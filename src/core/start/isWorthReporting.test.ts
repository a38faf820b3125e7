/*
 * Checks which errors get reported: faults of the app and answers from 500 up do, while refused,
 * lost and aborted requests don't.
 */
import { RequestError } from '@/platform/backend-client';

import { isWorthReporting } from './isWorthReporting';

/**
 * Without a status there is no response at all, which is how a lost connection looks.
 */
const request = (status?: number, code?: string) =>
  new RequestError(
    '',
    { method: 'GET', url: '/' },
    code,
    status ? { status, data: {} } : undefined,
  );

test.each([
  ['a fault of the app', new TypeError(), true],
  ['a thrown text', 'Broken', true],
  ['a failing backend', request(503), true],
  ['a refused request', request(404), false],
  ['a lost connection', request(), false],
  ['a request given up', request(503, 'ECONNABORTED'), false],
])('%s', (_, error, isReported) => {
  expect(isWorthReporting(error)).toBe(isReported);
});
