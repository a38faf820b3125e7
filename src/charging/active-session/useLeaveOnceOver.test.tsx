/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';

import { takeNews } from '@/backend/session';
import { useActiveSession } from '@/charging/session-control';
import { ScreenName } from '@/core/ScreenName';
import { startStoreForEach } from '@/core/start/startStore';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { useLeaveOnceOver } from './useLeaveOnceOver';

const { ActiveSession, ChargingHistoryStack, HomeTabs } = ScreenName;
const app = startStoreForEach();
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

const select = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  status: session?.status,
  evseId: session?.evseId,
});
const Charge = () => {
  useLeaveOnceOver(useActiveSession(select), { boosting: {} as never, reset: () => {} });
  return null;
};

test.each([
  ['waits for its car: its summary is shown, and nobody ends the other', 'starting', true, true],
  ['charges, and he has opened it', 'active', true, false],
] as const)('the charger has lost track of his charge, and the next one %s', async (...row) => {
  const [, status, isNamed, hasLeft] = row;
  const startedAt = new Date().toISOString();
  const charge = { id: 101, evseId: '5001', status: 'active', startedAt };
  const next = { id: 102, evseId: '5002', status };
  const hear = (session: object, isOpened = false) =>
    app.run(() => app.store.dispatch(takeNews({ session: session as never }, isOpened)));
  await app.signIn('full');
  await hear(charge);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name={ActiveSession} component={Charge} />
        <Stack.Screen name={HomeTabs}>{() => null}</Stack.Screen>
        <Stack.Screen name={ChargingHistoryStack}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: app.Frame },
  );
  await hear({ ...charge, status: 'unknown' });
  await hear(next, isNamed);
  const summary = { name: ChargingHistoryStack, params: { params: { sessionId: charge.id } } };
  expect(navigation.getCurrentRoute()).toMatchObject(hasLeft ? summary : { name: ActiveSession });
});
