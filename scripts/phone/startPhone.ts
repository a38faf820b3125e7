import { readFileSync } from 'node:fs';
import vm from 'node:vm';

// @ts-expect-error React's own comes without types.
import * as nativeRuntimeScheduler from 'scheduler';

import { createScreen } from './createScreen';
import { findComponents, type Platform } from './findComponents';
import { createKits, fail, Native } from './nativeKits';

/** The network kit. Every address leads to the backend. */
function createNetworking(backendUrl: string, tell: (event: string, details: unknown[]) => void) {
  async function answer(id: number, method: string, url: string, headers: any, data: any) {
    const { pathname, search } = new URL(url);
    const request = { method, headers, body: data.string };
    const response = await fetch(backendUrl + pathname + search, request);
    const text = await response.text();
    const received = Object.fromEntries(response.headers);
    tell('didReceiveNetworkResponse', [id, response.status, received, url]);
    tell('didReceiveNetworkData', [id, text]);
    tell('didCompleteNetworkResponse', [id, null, false]);
  }
  let lastId = 0;
  return {
    sendRequest(request: any, second: any, id: number, headers: any, data: any) {
      if (typeof request === 'string') return void answer(id, request, second, headers, data);
      // An iPhone numbers its requests itself.
      second((lastId += 1));
      void answer(lastId, request.method, request.url, request.headers, request.data);
    },
  };
}

type Job = (...values: unknown[]) => void;

/** The animation kit draws on a thread of its own. Here that is this one, so nothing is packed for the way. */
const worklets = new Proxy<Record<string, unknown>>(
  {
    createShareable: (
      _: number,
      value: unknown,
      __: boolean,
      decorate = (shared: object) => shared,
    ) => decorate({ value }),
    createSynchronizable: () => ({}),
    // Only to make the other thread ready.
    runOnUISync() {},
    scheduleOnUI: (jobs: Job[], values: unknown[][]) =>
      jobs.forEach((job, index) => job(...values[index]!)),
  },
  { get: (own, name: string) => own[name] ?? ((value: unknown) => value) },
);

/** Runs the script of that file on a phone whose kits do nothing. */
export function startPhone(platform: Platform, file: string, backendUrl: string) {
  const entries: Record<string, () => any> = {};
  const { hasComponent, renderer, ...screen } = createScreen(findComponents(platform));
  const Networking = createNetworking(backendUrl, (event, details) =>
    entries.RCTDeviceEventEmitter!().emit(event, details),
  );
  const kits = createKits({ Networking });

  const now = () => performance.now();
  const nextFrame = (draw: (time: number) => void) => setTimeout(() => draw(now()), 16);
  let errorUtils: object;
  const phone = vm.createContext({
    TextEncoder,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: nextFrame,
    requestAnimationFrameFinalizer: nextFrame,
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () =>
      new Proxy({}, { get: (_, name) => (/ViewManager/.test(String(name)) ? undefined : {}) }),
    RN$handleException: fail,
    RN$registerCallableModule: (name: string, get: () => any) => void (entries[name] = get),
    __nativeComponentRegistry__hasComponent: hasComponent,
    nativeFabricUIManager: renderer,
    nativeLoggingHook: (text: string, level: number) => level > 1 && fail(text),
    nativeModuleProxy: kits,
    nativeRuntimeScheduler,
    expo: {
      modules: kits,
      EventEmitter: Native,
      getViewConfig: (module: string) =>
        hasComponent(`ViewManagerAdapter_${module}`)
          ? { validAttributes: {}, directEventTypes: {} }
          : null,
    },
    // The error reporter would keep for itself what is thrown while a module loads.
    get ErrorUtils() {
      return errorUtils;
    },
    set ErrorUtils(utils) {
      errorUtils = Object.assign(utils, { reportFatalError: fail });
    },
    __workletsModuleProxy: worklets,
    __reanimatedModuleProxy: new Proxy({}, { get: () => () => {} }),
    // The kit would make of what both threads share a door to the other one.
    get __shareableGuestUnpacker() {
      return (_: number, shared: object) => shared;
    },
    set __shareableGuestUnpacker(_) {},
    _getAnimationTimestamp: now,
    _maybeFlushUIUpdatesQueue() {},
    _tagToJSPropNamesMapping: {},
    _updateProps() {},
  });
  // Functions that bear this mark go to the thread that draws as they are, not as copies.
  vm.runInContext('var global = globalThis; Function.prototype.__remoteFunction = true', phone);
  vm.runInContext(readFileSync(file, 'utf8'), phone, file);
  entries.AppRegistry!().runApplication('src', { rootTag: 1 });
  return screen;
}
