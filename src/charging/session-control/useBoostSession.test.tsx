/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';

import { takeNews } from '@/backend/session';
import { mobileSDK } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { useActiveSession } from './useActiveSession';
import { useBoostSession } from './useBoostSession';

const app = startStoreForEach();

const selectAll = (session?: ChargingSessionSchema) => ({ session });

async function render() {
  await app.signIn('full');
  const useBoost = () => useBoostSession(useActiveSession(selectAll).session);
  const { result } = renderHook(useBoost, { wrapper: app.Frame });
  await app.run();
  return result;
}

const argumentsOf = (operation: string) =>
  app.control.log().flatMap((entry) => (entry.operation === operation ? [entry.args] : []));

test('a boost changes the charge, and begins a finished one anew at the EVSE with its id', async () => {
  const boosting = await render();
  // The number that drivers read on this one is the id of its neighbour.
  app.control.session({ email: 'full', do: 'start', evseId: 31, smartCharging: { enabled: true } });
  app.control.session({ email: 'full', do: 'plugIn' });
  const { session: running } = (await mobileSDK.sessions().getSessionActive()) as any;
  const show = (changes: object) =>
    app.run(() => app.store.dispatch(takeNews({ session: { ...running, ...changes } })));

  await show({});
  await app.run(() => boosting.current.handleBoostSession());
  expect(argumentsOf('sessions.updateSession')).toEqual([
    [`${running.id}`, { smartCharging: { enabled: false } }],
  ]);

  await show({ evseStatus: 'finishing' });
  await app.run(() => boosting.current.handleBoostSession());
  await waitFor(() => expect(argumentsOf('sessions.createSessionStart')).toHaveLength(1));
  expect(argumentsOf('sessions.createSessionStart')).toEqual([
    [{ evseId: 31, smartCharging: { enabled: false } }],
  ]);
});

test('a boost whose EVSE can not be found says so', async () => {
  const boosting = await render();
  const lost = { id: 1, status: 'active', evseStatus: 'finishing', evseId: 'nowhere' };
  await app.run(() => app.store.dispatch(takeNews({ session: lost as never })));
  await app.run(() => boosting.current.handleBoostSession());
  expect(boosting.current.hasUpdateSessionError).toBe(true);
  await app.run(() => boosting.current.resetUpdateSession());
  expect(boosting.current.hasUpdateSessionError).toBe(false);
});
