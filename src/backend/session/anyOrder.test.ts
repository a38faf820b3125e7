/** @jest-environment node */
import { startStoreForEach } from '@/core/start/startStore';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { hasSessionEnded, SessionEndpoints, takeNews, stageOf } from '.';

const { getActiveSession } = SessionEndpoints.endpoints;
const email = 'full';
const app = startStoreForEach();

/** What can become of a charge. */
const next: Record<string, string[]> = {
  starting: ['plugIn', 'plugIn', 'expire'],
  active: ['waitForLock', 'finish'],
  waiting_for_lock: ['finish'],
};

/** Takes any of the items, and in each run the same. */
function pickBy(seed: number) {
  let state = seed;
  return <Item>(items: Item[]) => {
    state = (state * 48_271) % 2_147_483_647;
    return items[state % items.length]!;
  };
}

test.each(Array.from({ length: 40 }, (_, index) => index + 1))(
  'news that come late, twice or never lead to what the backend knows: play %i',
  async (seed) => {
    const pick = pickBy(seed);
    const { dispatch, getState } = app.store;
    const { session, state } = app.control;
    await app.signIn(email);
    const charges = () => state({ path: 'sessions' }) as ChargingSessionSchema[];
    const earlier = charges().length;
    const news: object[] = [];

    const start = () => session({ email, do: 'start', evseId: pick([11, 12]) });
    const goOn = () => {
      const steps = charges().length > earlier && next[charges()[0]!.status];
      if (steps) session({ email, do: pick(steps) });
    };
    const hear = () => news.length && dispatch(takeNews({ session: pick(news) as never }));
    const hearOfNone = () => dispatch(takeNews({ session: null }));
    const selectShown = () => getActiveSession.select()(getState()).data?.session;
    const read = () => dispatch(getActiveSession.initiate(undefined, { forceRefetch: true }));
    for (let step = 0; step < 15; step += 1) {
      const before = selectShown();
      await pick<() => unknown>([start, goOn, goOn, hear, hear, hearOfNone, read])();
      const [{ id, status, evseId, startedAt }] = charges() as [ChargingSessionSchema];
      // Drivers read another number on a charge point than its id.
      const told = { id, status, evseId: `${Number(evseId) + 4990}`, startedAt };
      if (charges().length > earlier) news.push(told);
      const now = selectShown();
      const isBack = now?.id === before?.id && stageOf(now?.status) < stageOf(before?.status);
      expect(isBack).toBe(false);
    }
    await app.settled();
    await read();

    const shown = selectShown();
    const known = charges().slice(0, charges().length - earlier);
    expect(shown?.status).toBe(known.find(({ id }) => id === shown?.id)?.status);
    const goingOn = known.filter(({ status }) => !hasSessionEnded(status));
    if (goingOn.length) expect(goingOn.map(({ id }) => id)).toContain(shown?.id);
  },
);
