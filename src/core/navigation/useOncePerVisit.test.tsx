/*
 * Checks `useOncePerVisit` in a real drawer inside a real stack, because the rule hangs on both:
 * the drawer keeps a screen mounted while another one is open, and the stack covers it without
 * changing its params.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { useOncePerVisit } from './useOncePerVisit';

const Drawer = createDrawerNavigator();
const Stack = createNativeStackNavigator();

test('what a screen was opened with acts once for each visit', async () => {
  const acted: string[] = [];
  const navigation = createNavigationContainerRef<any>();
  const Voucher = () => {
    useOncePerVisit(({ code }: { code: string }) => acted.push(code));
    return null;
  };
  const Home = () => null;
  const Section = () => (
    <Drawer.Navigator>
      <Drawer.Screen name="Home" component={Home} />
      <Drawer.Screen name="Voucher" component={Voucher} />
    </Drawer.Navigator>
  );
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Section" component={Section} />
        <Stack.Screen name="Above" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const go = (name: string, params?: object) => act(async () => navigation.navigate(name, params));

  await go('Voucher', { code: 'first' });
  // The focus doesn't change here, so the new params are only noted as seen.
  await go('Voucher', { code: 'while on show' });
  // Covering the section takes the focus away and going back returns it, but with the params
  // object already seen.
  await go('Above');
  await act(async () => navigation.goBack());
  expect(acted).toEqual(['first']);

  await go('Home');
  // The same code in a new object: params are compared by identity, so this visit acts.
  await go('Voucher', { code: 'first' });
  await go('Home');
  await go('Voucher');
  expect(acted).toEqual(['first', 'first']);
});
