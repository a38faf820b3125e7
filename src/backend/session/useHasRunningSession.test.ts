/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { startStoreForEach } from '@/core/start/startStore';

import { takeNews, useHasRunningSession } from '.';

const app = startStoreForEach();

test('once one of two cars is full, the app goes on to say that he charges', async () => {
  const hear = (id: number, status: string) => {
    const session = { id, evseId: `500${id}`, status } as never;
    return app.run(() => app.store.dispatch(takeNews({ session })));
  };
  const answer = (session: object | null) =>
    app.control.answers({
      operation: 'sessions.getSessionActive',
      answers: [{ body: { session } }],
      repeat: true,
    });
  await app.signIn('full');
  const first = { id: 1, evseId: '5001', status: 'active' };
  answer(first);
  const said: boolean[] = [];
  renderHook(() => said.push(useHasRunningSession()), { wrapper: app.Frame });
  await app.run();
  app.control.answers({
    operation: 'sessions.getSessionBySessionId',
    answers: [{ body: { session: first } }],
    repeat: true,
  });
  await hear(2, 'active');

  answer({ id: 2, evseId: '5002', status: 'active' });
  said.length = 0;
  await hear(1, 'finished');
  expect(said).not.toContain(false);
  answer(null);
  await hear(2, 'finished');
  expect(said.at(-1)).toBe(false);
});
