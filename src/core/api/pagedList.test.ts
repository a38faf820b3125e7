/** @jest-environment node */
import type { PaginatedResponseSchema } from '@/platform/backend-client';

import { stopStore } from '../start/startStore';
import { createStore } from '../start/store';
import { api, pagedList } from '.';

type Argument = { period?: string; page?: number };

let rows: Record<string, number[]>;
let read: string[];
let answers: Promise<unknown>[];

const { getRows } = api.enhanceEndpoints({ addTagTypes: ['Rows'] }).injectEndpoints({
  endpoints: (build) => ({
    getRows: build.query<PaginatedResponseSchema<number>, Argument>({
      ...pagedList(
        async (page, { period = 'all' }: Argument) => {
          read.push(`${period} ${page}`);
          await answers.shift();
          const data = rows[period]!.slice(page * 3 - 3, page * 3);
          return { data, lastPage: Math.ceil(rows[period]!.length / 3) };
        },
        (row) => row,
      ),
      providesTags: ['Rows'],
    }),
  }),
}).endpoints;

let store: ReturnType<typeof createStore>;
const ask = (argument: Argument) => store.dispatch(getRows.initiate(argument));
const shown = (period?: string) => getRows.select({ period })(store.getState()).data?.data;

beforeEach(() => {
  rows = { all: [7, 6, 5, 4, 3, 2, 1], week: [70, 60] };
  read = [];
  answers = [];
  store = createStore();
});
afterEach(() => stopStore(store));

test('a list grows page by page, and page 1 replaces it', async () => {
  await ask({});
  await ask({ page: 2 });
  await ask({ page: 2 });
  await ask({ page: 3 });
  expect(shown()).toEqual([7, 6, 5, 4, 3, 2, 1]);

  await ask({ page: 1 });
  expect(shown()).toEqual([7, 6, 5]);
  expect(read).toEqual(['all 1', 'all 2', 'all 3', 'all 1']);
});

test.each([
  ['a refresh', () => ask({ page: 2 }).refetch(), ['all 1'], [8, 7, 6, 5, 4, 3, 2]],
  [
    'an invalidation',
    () => store.dispatch(api.util.invalidateTags(['Rows' as never])),
    ['all 1'],
    [8, 7, 6, 5, 4, 3, 2],
  ],
  ['the next page', () => ask({ page: 3 }), ['all 3', 'all 1'], [8, 7, 6, 5, 4, 3, 2, 1]],
])('a new row at the top doubles and hides none: %s', async (_, readOn, asked, expected) => {
  await ask({});
  await ask({ page: 2 });
  rows.all!.unshift(8);
  read = [];
  await readOn();
  await Promise.all(store.dispatch(api.util.getRunningQueriesThunk()));
  expect(read).toEqual(asked);
  expect(shown()).toEqual(expected);
});

test('more new rows than a page has leave no gap', async () => {
  await ask({});
  await ask({ page: 2 });
  rows.all!.unshift(11, 10, 9, 8);
  await ask({ page: 2 }).refetch();
  expect(shown()).toEqual([11, 10, 9, 8, 7, 6]);
});

test('each period has a list of its own, and a page asked for during a read is read next', async () => {
  rows.week = [70, 60, 50, 40];
  let answer = () => {};
  answers.push(new Promise<void>((resolve) => (answer = resolve)));
  const first = ask({ period: 'week' });
  void ask({ period: 'week', page: 2 });
  await ask({});
  answer();
  await first;
  await Promise.all(store.dispatch(api.util.getRunningQueriesThunk()));

  expect(read).toEqual(['week 1', 'all 1', 'week 2']);
  expect(shown('week')).toEqual([70, 60, 50, 40]);
  expect(shown()).toEqual([7, 6, 5]);
});

test('a page whose first one has failed brings that along', async () => {
  answers.push(Promise.reject(new Error('no connection')));
  await ask({});
  await ask({ page: 2 });
  expect(shown()).toEqual([7, 6, 5, 4, 3, 2]);
});
