import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

// @ts-expect-error React's own comes without types.
import * as nativeRuntimeScheduler from 'scheduler';

import { createScreen, type View } from './createScreen';
import { createNetwork } from './createNetwork';
import { createStores, type Stored } from './createStores';
import { createWindows } from './createWindows';
import { findComponents, type Platform } from './findComponents';
import { createKits, fail, Native } from './nativeKits';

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

interface PhoneOptions {
  platform: Platform;
  /** Holds the app's script. */
  file: string;
  backendUrl: string;
  stored?: Stored;
  /** The driver wants nothing to move. */
  isStill?: boolean;
}

/** Compiled once: it is as large as a book shelf. */
const scripts: Record<string, vm.Script> = {};
const readScript = (file: string) =>
  (scripts[file] ??= new vm.Script(readFileSync(file, 'utf8'), { filename: file }));

/** Runs the app on a phone whose kits do next to nothing, and on which a screen reader speaks. */
export function startPhone({ platform, file, backendUrl, stored, isStill = false }: PhoneOptions) {
  const entries: Record<string, () => any> = {};
  let isOn = true;
  const emit = (event: string, details: unknown) =>
    isOn && entries.RCTDeviceEventEmitter!().emit(event, details);

  const screen = createScreen(platform, findComponents(platform), isStill);
  const network = createNetwork(backendUrl, emit);
  const windows = createWindows();
  const said: string[] = [];
  const say = (text: string) => void said.push(text);
  const reader = { announceForAccessibility: say, announceForAccessibilityWithOptions: say };
  const kits = createKits({
    ...network.kits,
    ...windows.kits,
    ...createStores(stored),
    AccessibilityInfo: reader,
    AccessibilityManager: reader,
    NativeDOMCxx: screen.nodes,
  });

  /** Nothing runs on a phone that is off. */
  const timer =
    (set: (run: () => void, milliseconds?: number) => unknown) =>
    (run: (...values: unknown[]) => void, milliseconds?: number, ...values: unknown[]) =>
      set(() => isOn && run(...values), milliseconds);
  /** Nobody watches: the first picture of an animation is nearly its last. */
  const now = () => 100 * performance.now();
  const nextFrame = (draw: (time: number) => void) => timer(setTimeout)(() => draw(now()), 16);
  let errorUtils: object;
  const phone = vm.createContext({
    TextDecoder,
    TextEncoder,
    atob,
    setTimeout: timer(setTimeout),
    clearTimeout,
    setInterval: timer(setInterval),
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
    __nativeComponentRegistry__hasComponent: screen.hasComponent,
    nativeFabricUIManager: screen.renderer,
    nativeLoggingHook: (text: string, level: number) => level > 1 && fail(text),
    nativeModuleProxy: kits,
    nativeRuntimeScheduler,
    expo: {
      modules: kits,
      EventEmitter: Native,
      getViewConfig: (module: string) =>
        screen.hasComponent(`ViewManagerAdapter_${module}`)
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
    _REANIMATED_IS_REDUCED_MOTION: isStill,
    // The kit would make of what both threads share a door to the other one.
    get __shareableGuestUnpacker() {
      return (_: number, shared: object) => shared;
    },
    set __shareableGuestUnpacker(_) {},
    _getAnimationTimestamp: now,
    _maybeFlushUIUpdatesQueue() {},
    _tagToJSPropNamesMapping: {},
    _updateProps: (changes: { shadowNodeWrapper: View; updates: object }[]) =>
      changes.forEach(({ shadowNodeWrapper: view, updates }) =>
        screen.nodes.setNativeProps(view, updates),
      ),
  });
  // Functions that bear this mark go to the thread that draws as they are, not as copies.
  vm.runInContext('var global = globalThis; Function.prototype.__remoteFunction = true', phone);
  readScript(file).runInContext(phone);
  entries.AppRegistry!().runApplication('src', { rootTag: 1 });

  /** Until nothing is on its way or changes any more, or only what does so for ever. */
  async function settle() {
    const start = Date.now();
    const hasSettled = () =>
      network.isStill(PATIENCE_MS) && Date.now() - Math.max(start, screen.changedAt()) > STILL_MS;
    while (!hasSettled() && Date.now() < start + PATIENCE_MS) await wait(20);
  }

  return {
    hear: screen.hear,
    see: async (name: string) => windows.has(name) || screen.see(name),
    type: screen.type,
    settle,
    said,
    press: async (name: string) => (windows.has(name) ? windows.press(name) : screen.press(name)),
    openLink: (url: string) => emit('url', { url }),
    turnOff() {
      isOn = false;
      network.cut();
    },
  };
}

const STILL_MS = 50;
const PATIENCE_MS = 1500;
