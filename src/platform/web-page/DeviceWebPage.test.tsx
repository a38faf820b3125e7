import { fireEvent, render } from '@testing-library/react-native';
import kit from 'react-native-webview/lib/NativeRNCWebViewModule';

import '../browser-device';

import { WebPage } from './index';

jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));

// Android can't load the address of a bank's app: it would show an error in the place of the card's page.
test.each([
  ['https://bank.test/pay', true, []],
  ['bank-app://pay/7', false, ['bank-app://pay/7']],
  // Meant for this app.
  ['app://close', false, []],
])('whether a phone loads %s itself: %s', (url, isLoaded, handedOver) => {
  const before = window.device.calls().length;
  const hear = (address: string) => address === 'app://close';
  const { root } = render(<WebPage source={{ uri: 'https://processor.test' }} onAddress={hear} />);
  const page = root.findByProps({ incognito: true });
  fireEvent(page, 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7 } });
  expect(kit.shouldStartLoadWithLockIdentifier).toHaveBeenLastCalledWith(isLoaded, 7);
  const opened = window.device.calls().slice(before);
  expect(opened.map(({ args }) => args[0])).toEqual(handedOver);
});
