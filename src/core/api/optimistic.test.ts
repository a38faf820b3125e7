/** @jest-environment node */
import { stopStore } from '../start/startStore';
import { createStore } from '../start/store';
import { api, optimistic } from '.';

/** What the backend has. */
let kept: string[];
let answers: Promise<unknown>[];

const { util, endpoints } = api.enhanceEndpoints({ addTagTypes: ['Stars'] }).injectEndpoints({
  endpoints: (build) => ({
    getStars: build.query<string[], void>({
      queryFn: async () => {
        const data = kept;
        await answers.shift();
        return { data };
      },
      providesTags: ['Stars'],
    }),
    addStar: build.mutation<true, string>({
      queryFn: async (star) => {
        if (star === 'refused') return { error: 'no' };
        kept = [star, ...kept];
        return { data: true };
      },
      onQueryStarted: optimistic({ name: 'getStars', tag: 'Stars' }, showStar),
    }),
  }),
});

function showStar(star: string, dispatch: ReturnType<typeof createStore>['dispatch']) {
  dispatch(util.updateQueryData('getStars', undefined, (stars) => [star, ...stars]));
  return () =>
    void dispatch(
      util.updateQueryData('getStars', undefined, (stars) => stars.filter((one) => one !== star)),
    );
}

let store: ReturnType<typeof createStore>;
const shown = () => endpoints.getStars.select()(store.getState()).data;
const add = (star: string) => store.dispatch(endpoints.addStar.initiate(star));

beforeEach(() => {
  kept = [];
  answers = [];
  store = createStore();
});
afterEach(() => stopStore(store));

test('a change shows at once, and a refused one takes back only itself', async () => {
  await store.dispatch(endpoints.getStars.initiate());
  const writes = ['first', 'refused', 'last'].map(add);
  expect(shown()).toEqual(['last', 'refused', 'first']);
  await Promise.all(writes);
  expect(shown()).toEqual(['last', 'first']);
});

test('an answer that was on its way does not hide the change', async () => {
  let answer = () => {};
  answers.push(new Promise<void>((resolve) => (answer = resolve)));
  const read = store.dispatch(endpoints.getStars.initiate());
  await add('first');
  answer();
  await read;
  await Promise.all(store.dispatch(util.getRunningQueriesThunk()));
  expect(shown()).toEqual(['first']);
});
