/** @jest-environment node */
import { skipWaits, startStoreForEach } from '@/core/start/startStore';

import { selectLocations } from '../map';
import { FavoritesEndpoints } from './FavoritesEndpoints';

const { getFavorites, getFavoritesLocations, addFavorite, deleteFavorite } =
  FavoritesEndpoints.endpoints;

const app = startStoreForEach();
// Each test starts with the favourites 4, 21 and 22, which the backend holds as text. Emptying the
// log at the end keeps the calls of the sign-in out of later expectations.
beforeEach(async () => {
  await app.signIn('full');
  app.control.changeState({ path: 'accounts.full.favorites', value: ['4', '21', '22'] });
  app.takeAsked();
});

/**
 * Reads the cached list without a request, so it shows optimistic changes as well.
 */
const shown = () => getFavorites.select()(app.store.getState()).data;
const add = (id: number) => app.store.dispatch(addFavorite.initiate(id));
const remove = (id: number) => app.store.dispatch(deleteFavorite.initiate(id));

test('favourites are read, shown with their details, and changed on the backend', async () => {
  await app.store.dispatch(getFavorites.initiate());
  const locations = await app.store.dispatch(
    getFavoritesLocations.initiate({ locations: { 4: '', 22: '' } }),
  );
  expect(locations.data).toEqual([4, 22]);
  // The query itself returns only ids; the details have to be found among the map's locations.
  expect(selectLocations(app.store.getState())).toMatchObject({
    4: { name: 'Flower Market' },
    22: { name: 'Town Hall' },
  });

  // The list goes from 4, 21, 22 to 4, 21, 22, 5 and then to 4, 22, 5. A successful write isn't
  // followed by another read, as the log below shows.
  expect((await add(5)).data).toBe(true);
  expect((await remove(21)).data).toBe(true);
  expect(shown()).toEqual([4, 22, 5]);
  expect(app.control.state({ path: 'accounts.full.favorites' })).toEqual(['4', '22', '5']);
  expect(app.takeAsked()).toEqual([
    'profile.getProfileFavorite',
    'locations.createLocations',
    'profile.createProfileFavoriteWithLocationId',
    'profile.deleteProfileFavorite',
  ]);
});

// While both refused changes are pending the list is 4, 22, 5, 6. Undoing them puts 21 back in
// second place and takes 6 out, while 5 stays. Restoring a snapshot from before the removal would
// have lost the 5.
test('what the backend refuses for good is taken back, and nothing else', async () => {
  await app.store.dispatch(getFavorites.initiate());
  const refuse = (operation: string) =>
    app.control.answers({ operation, answers: [{ status: 500 }], repeat: true });

  const results = await skipWaits(async () => {
    refuse('profile.deleteProfileFavorite');
    const removal = remove(21);
    await add(5);
    // Set only after 5 has been added, so that one is accepted and 6 is refused.
    refuse('profile.createProfileFavoriteWithLocationId');
    const addition = add(6);
    expect(shown()).toEqual([4, 22, 5, 6]);
    return Promise.all([removal, addition]);
  });
  expect(results.map(({ error }) => error)).toEqual([
    expect.objectContaining({ response: { status: 500, data: {} } }),
    expect.objectContaining({ response: { status: 500, data: {} } }),
  ]);
  expect(shown()).toEqual([4, 21, 22, 5]);
});

// In the first row a single answer is dropped, so the addition is sent twice before the removal.
// In the second every addition fails, and the removal follows after six attempts.
test.each([
  ['reaches the backend', { drop: true }, false, ['add', 'add', 'remove']],
  ['never gets through', { status: 500 }, true, [...Array(6).fill('add'), 'remove']],
])('a mark that is taken away again while it %s stays away', async (_, answer, repeat, writes) => {
  await app.store.dispatch(getFavorites.initiate());
  const operation = 'profile.createProfileFavoriteWithLocationId';
  app.control.answers({ operation, answers: [answer], repeat });
  app.takeAsked();
  // Both start at once without waiting for each other. The removal still has to reach the backend
  // last, or the mark would come back.
  await skipWaits(() => Promise.all([add(6), remove(6)]));

  const names: Record<string, string> = {
    [operation]: 'add',
    'profile.deleteProfileFavorite': 'remove',
  };
  // Names without an entry, such as reads, become an empty list and vanish, which leaves the order
  // of the writes.
  expect(app.takeAsked().flatMap((asked) => names[asked] ?? [])).toEqual(writes);
  // When the failed addition is undone, 6 is already hidden, so the undo finds nothing and the
  // other ids stay.
  expect(shown()).toEqual([4, 21, 22]);
  expect(app.control.state({ path: 'accounts.full.favorites' })).toEqual(['4', '21', '22']);
});
