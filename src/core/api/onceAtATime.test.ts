import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { endOfLogin } from '../authentication/ofLogin';
import { onceAtATime } from './onceAtATime';

test('two presses at once are one wish; another, or a later one, is its own', async () => {
  const buy = jest.fn(async (item: { id: number }) => ({ data: `bought ${item.id}` }));
  const press = onceAtATime(buy);
  const cache = {} as BaseQueryApi;

  const answers = await Promise.all([5, 5, 7].map((id) => press({ id }, cache)));
  expect(answers).toEqual([5, 5, 7].map((id) => ({ data: `bought ${id}` })));
  expect(buy).toHaveBeenCalledTimes(2);

  const again = press({ id: 5 }, cache);
  expect(buy).toHaveBeenCalledTimes(3);
  // Another driver wants the same.
  endOfLogin();
  await Promise.all([again, press({ id: 5 }, cache)]);
  expect(buy).toHaveBeenCalledTimes(4);
});
