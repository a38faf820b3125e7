/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { TermsEndpoints } from '@/backend/terms';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { ViewTermsOfServiceStack } from './ViewTermsOfServiceStack';

const app = startStoreForEach();

test.each([
  ['1.2', true, 'TermsOfService'],
  ['7', true, 'ViewTermsOfService'],
  ['1.2', false, 'ViewTermsOfService'],
])('a link to term %s, with the list at hand: %s, shows %s', async (termId, isRead, expected) => {
  // Awaited before the render, so the list is there when the screen first looks for it.
  if (isRead) await app.store.dispatch(TermsEndpoints.endpoints.getTerms.initiate());
  // Jest has no web view for the document.
  app.control.answers({ operation: 'pages.terms', answers: [{ status: 503 }] });
  const navigation = createNavigationContainerRef<AppParamList>();
  // Starts the container on the link's own route with its termId, as opening a link would.
  const routes = [{ name: 'ViewTermsOfService', params: { termId } }];
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <ViewTermsOfServiceStack />
      </NavigationContainer>
    </Provider>,
  );
  // Lets the pending work finish inside act, so that a move to the other screen has happened
  // before the route is read.
  await act(() => app.settled());
  expect(navigation.getCurrentRoute()?.name).toBe(expected);
  if (expected !== 'TermsOfService') return;

  // The link's screen must still lie below, and going back to it must not send the user forward
  // again.
  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('ViewTermsOfService');
});
