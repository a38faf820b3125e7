/** @jest-environment node */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { stopStore } from '../start/startStore';
import { createStore } from '../start/store';
import { api, readMissed } from '.';

/** What the backend has; nothing while it fails. */
let kept: string | undefined;
/**
 * Counts calls to the backend, failed ones too, because `queryFn` raises it before it looks at
 * `kept`.
 */
let reads: number;
/** Its answers are on their way until then. */
let arrival: Promise<void> | undefined;

const { useGetWeatherQuery } = api.enhanceEndpoints({ addTagTypes: ['Weather'] }).injectEndpoints({
  endpoints: (build) => ({
    getWeather: build.query<string, void>({
      queryFn: async () => {
        reads++;
        // The answer is fixed before the wait. A read that began under 'rain' brings 'rain', even
        // if `kept` is 'snow' by the time it arrives.
        const answer = kept === undefined ? { error: 'no' } : { data: kept };
        await arrival;
        return answer;
      },
      providesTags: ['Weather'],
    }),
  }),
});

/** One that the test puts on show and hides. */
function createScreen() {
  const listeners = new Set<() => void>();
  const screen = {
    isOnShow: true,
    isFocused: () => screen.isOnShow,
    // The event's name is ignored: `comeBack` tells every listener, whatever it wanted to hear of.
    addListener(_event: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    // The flag changes first, so a listener that asks `isFocused` gets true. Listeners may remove
    // themselves while they are told, as `readOnReturn` does; a Set allows that.
    comeBack() {
      screen.isOnShow = true;
      listeners.forEach((tell) => tell());
    },
  };
  return screen;
}

let store: ReturnType<typeof createStore>;
let screen: ReturnType<typeof createScreen>;
/**
 * Long enough for a read without pauses, but far shorter than the 300 ms before the first new try.
 * After a failure, a test goes on before that try.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** Gives what the component has been drawn with. */
async function showWeather() {
  const looks: { data?: string; isFetching: boolean; isError: boolean }[] = [];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
    </Provider>
  );
  renderHook(
    () => {
      const { data, isFetching, isError } = useGetWeatherQuery();
      looks.push({ data, isFetching, isError });
    },
    { wrapper },
  );
  await settle();
  // The first read, at mounting, is over and doesn't count. The array is emptied in place because
  // the component goes on pushing to this same one.
  looks.length = 0;
  reads = 0;
  return looks;
}

beforeEach(() => {
  kept = 'sun';
  reads = 0;
  arrival = undefined;
  store = createStore();
  screen = createScreen();
});
afterEach(() => stopStore(store));

test('who wakes his phone again, while answers are on their way, sees the later ones', async () => {
  const looks = await showWeather();
  let arrive!: () => void;
  arrival = new Promise((resolve) => (arrive = resolve));
  // Both reads hang on `arrival`. When 'rain' arrives first, it changes the data under the second
  // read, which then counts as half old and is made again, giving 'snow'.
  for (const weather of ['rain', 'snow']) {
    kept = weather;
    store.dispatch(readMissed(['Weather']));
    await settle();
  }
  arrive();
  await waitFor(() => expect(looks.at(-1)?.data).toBe('snow'));
});

test('a phone whose clock was set back reads what it has missed', async () => {
  const looks = await showWeather();
  // The answer's age becomes about minus 3,600,000 ms. That is less than the 60,000 allowed, so
  // only the check for a negative age keeps it from passing as new.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_600_000);
  kept = 'rain';
  store.dispatch(readMissed(['Weather'], { age: 60_000 }));
  await settle();
  jest.restoreAllMocks();
  expect(looks.at(-1)?.data).toBe('rain');
});

test('what is on show changes without a sign of waiting, and not at all while the backend fails', async () => {
  const looks = await showWeather();
  kept = undefined;
  store.dispatch(readMissed(['Weather']));
  await settle();
  // One failed read and not one drawing: the error stays out of the cache.
  expect([reads, looks]).toEqual([1, []]);

  kept = 'rain';
  store.dispatch(readMissed(['Weather']));
  // Both calls mark the entry before either read starts. The first read removes the mark and the
  // second finds none, so the two cost one read, which makes 2 with the failed one.
  store.dispatch(readMissed(['Weather']));
  await settle();
  expect(reads).toBe(2);
  await waitFor(() => expect(looks.at(-1)?.data).toBe('rain'));
  expect(looks.some(({ isFetching, isError }) => isFetching || isError)).toBe(false);
});

test('an answer that gets lost is asked for again, without another waking', async () => {
  const looks = await showWeather();
  kept = undefined;
  store.dispatch(readMissed(['Weather']));
  await settle();
  // The failed read is in its first pause of 300 ms, so the next try finds 'rain' within the time
  // that `waitFor` allows.
  kept = 'rain';
  await waitFor(() => expect(looks.at(-1)?.data).toBe('rain'));
  expect(reads).toBe(2);
});

test('what nobody sees is read once the driver comes back to it, and what is new enough never', async () => {
  const looks = await showWeather();
  // The screen is still on show here, so only the age of the answer, well under a minute, prevents
  // a read.
  store.dispatch(readMissed(['Weather'], { age: 60_000 }));
  screen.isOnShow = false;
  kept = 'rain';
  store.dispatch(readMissed(['Weather']));
  await settle();
  expect(reads).toBe(0);

  screen.comeBack();
  await settle();
  expect(reads).toBe(1);
  await waitFor(() => expect(looks.at(-1)?.data).toBe('rain'));
});
