/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startBackend } from '../backend-client/startBackend';
import { createStore } from '../store/store';
import { useBootstrapApp } from './useBootstrapApp';

test('x', async () => {
  const backend = await startBackend();
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useBootstrapApp, { wrapper });
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true));
  console.log(backend.control.log().map((x) => x.operation));
  await backend.close();
});
