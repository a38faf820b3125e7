/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { AcceptPartnerInviteScreen } from './AcceptPartnerInviteScreen';

const Stack = createNativeStackNavigator();
/**
 * The name under which the test app takes prepared answers and records what was asked.
 */
const operation = 'partners.createProfileAcceptInvite';

const app = startStoreForEach();

/**
 * Mounts the screen as the first route with the code in its params, which is where
 * AcceptPartnerInviteScreen reads it. Sign in before this call, since the screen tries to accept
 * on its own.
 */
function open(code: string) {
  const routes = [{ name: 'AcceptPartnerInvite', params: { code } }];
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen
            name="AcceptPartnerInvite"
            component={AcceptPartnerInviteScreen as ComponentType}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const JOINED = 'You have accepted to join the corporate account of';

// The full stop and the blank line come with the fragment "Now you", so Friends, which grants
// neither right, ends at the name.
test.each([
  [
    'WORKS',
    `${JOINED} Veldhaven Works .\n\nNow you can bill your charging fees to the corporate account of Veldhaven Works and have access to the private charge points of Veldhaven Works`,
  ],
  [
    'HOTEL',
    `${JOINED} Harbour Hotel .\n\nNow you have access to the private charge points of Harbour Hotel`,
  ],
  ['FRIENDS', `${JOINED} Friends`],
  ['unknown', 'The invitation is invalid or has been accepted by another account.'],
])('the invitation %s says what it brings', async (code, text) => {
  // The one case without either right gets its answer here; the other codes rely on the answers
  // the app has already.
  const friends = { partnerName: 'Friends', allowCorporate: false, allowPrivate: false };
  if (code === 'FRIENDS') app.control.answers({ operation, answers: [{ body: friends }] });
  await app.signIn('full');
  open(code);
  await screen.findByText(text);
});

test('without an answer nobody calls the invitation invalid, and it can be accepted again', async () => {
  // Only one failure is prepared, so the retry meets the usual answer. A 503 isn't a decline,
  // hence the Retry button.
  app.control.answers({ operation, answers: [{ status: 503 }] });
  await app.signIn('full');
  open('CABS');
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('Thank you!');
});

test('who is not signed in is asked for that first', async () => {
  open('CABS');
  await screen.findByText('Please login to accept the invite!');
  // The prompt alone wouldn't prove that accept returned before anything was sent.
  expect(app.takeAsked()).not.toContain(operation);
});
