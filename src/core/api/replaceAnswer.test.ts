/** @jest-environment node */
import { stopStore } from '../start/startStore';
import { createStore } from '../start/store';
import { api, replaceAnswer } from '.';

/**
 * Each read leaves its own `resolve` here, so a call answers the latest read.
 */
let answer: (stars: number) => void;
const { getStars } = api.injectEndpoints({
  endpoints: (build) => ({
    getStars: build.query<number, void>({
      queryFn: async () => ({ data: await new Promise<number>((resolve) => (answer = resolve)) }),
    }),
  }),
}).endpoints;

test('what is told stands over what is being read, where somebody reads it', async () => {
  const store = createStore();
  const shown = () => getStars.select()(store.getState());
  // Nobody has asked for the stars yet, so nothing is put in the cache.
  store.dispatch(replaceAnswer(getStars, undefined, 1));
  expect(shown().isUninitialized).toBe(true);

  const read = store.dispatch(getStars.initiate());
  store.dispatch(replaceAnswer(getStars, undefined, 3));
  expect(shown().data).toBe(3);
  // This read began before the 3 was put there, so its 2 is dropped although it arrives later.
  answer(2);
  await read;
  expect(shown()).toMatchObject({ data: 3, isSuccess: true });

  // A read that begins after the 3 counts again.
  const again = read.refetch();
  answer(4);
  await again;
  expect(shown().data).toBe(4);
  await stopStore(store);
});
