import { appState } from './app-state/index.web';
import { links } from './links/index.web';
import { network } from './network/index.web';

const heard = jest.fn();
const offline = { connected: false, reachable: false };

test.each([
  ['put into a pocket', appState.subscribe, () => window.device.background(), 'background'],
  ['taken out again', appState.subscribe, () => window.device.foreground(), 'active'],
  ['without a network', network.subscribe, () => window.device.online(false), offline],
  ['given a link', links.subscribe, () => window.device.openLink('a:b'), 'a:b'],
])('the app hears of a phone %s, until it stops listening', (_case, subscribe, act, news) => {
  const stop = subscribe(heard);
  act();
  expect(heard).toHaveBeenLastCalledWith(news);
  stop();
  heard.mockClear();
  act();
  expect(heard).not.toHaveBeenCalled();
});
