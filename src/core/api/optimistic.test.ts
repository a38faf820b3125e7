/** @jest-environment node */
import { stopStore } from '../store/startStore';
import { createStore } from '../store/store';
import { api, optimistic } from '.';

const { util, endpoints } = api.injectEndpoints({
  endpoints: (build) => ({
    getStars: build.query<string[], void>({ queryFn: () => ({ data: [] }) }),
    addStar: build.mutation<true, string>({
      queryFn: async (star) => (star === 'refused' ? { error: 'no' } : { data: true }),
      onQueryStarted: optimistic(showStar),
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

test('a change shows at once, and a refused one takes back only itself', async () => {
  const store = createStore();
  const shown = () => endpoints.getStars.select()(store.getState()).data;
  await store.dispatch(endpoints.getStars.initiate());

  const writes = ['first', 'refused', 'last'].map((star) =>
    store.dispatch(endpoints.addStar.initiate(star)),
  );
  expect(shown()).toEqual(['last', 'refused', 'first']);
  await Promise.all(writes);
  expect(shown()).toEqual(['last', 'first']);
  await stopStore(store);
});
