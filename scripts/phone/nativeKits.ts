/** What has gone wrong on the phone that runs. */
export const faults = new Set<string>();

export function fail(fault: unknown) {
  const { stack, message }: Partial<Error> = Object(fault);
  faults.add(stack ?? message ?? String(fault));
}

/** Native code ends the app where it finds such a value in what it reads. */
export function checkValue(value: unknown, place: string) {
  const fault = findFault(value, place);
  if (fault) fail(fault);
}

function findFault(value: unknown, place: string): string | undefined {
  if (typeof value === 'number' && !Number.isFinite(value)) return `${place} is ${value}`;
  if (typeof value !== 'object' || value === null) return;
  for (const [name, part] of Object.entries(value)) {
    const fault = part === null ? `${place}.${name} is null` : findFault(part, `${place}.${name}`);
    if (fault) return fault;
  }
}

/** A kit, or what one makes. It has each function and class that is asked for, and they do nothing. */
export class Native {
  getConstants = () => ({});
  addListener = () => ({ remove() {} });
  /** Of a folder. */
  listAsRecords() {
    return [];
  }
}
const anything = new Proxy(Object.prototype, {
  get(target, name) {
    if (name in target || typeof name === 'symbol' || name === 'then') {
      return Reflect.get(target, name);
    }
    if (/^[A-Z]/.test(name)) return Native;
    return (...values: unknown[]) => values.forEach((value) => checkValue(value, name));
  },
});
Object.setPrototypeOf(Native.prototype, anything);

const constants = (values: object) => ({ getConstants: () => values });
const window = { width: 375, height: 812, scale: 1, fontScale: 1 };
const frame = [0, 0, 375, 100, 0, 0];
const measure = (_: object, tell: (...frame: number[]) => void) => tell(...frame);

/** They can take null. */
const animations = { createAnimatedNode() {}, queueAndExecuteBatchedOperations() {} };

const allow = async () => ({ granted: true });

/** Those of which the app needs an answer. */
const known: Record<string, object | null> = {
  AppState: constants({ initialAppState: 'active' }),
  DeviceInfo: constants({ Dimensions: { window, screen: window } }),
  // Only an app for developers has it.
  EXDevLauncher: null,
  ExpoApplication: { applicationName: 'Demo', getIosIdForVendorAsync: async () => 'phone' },
  ExpoCamera: { getCameraPermissionsAsync: allow, requestCameraPermissionsAsync: allow },
  ExpoLocation: {
    getForegroundPermissionsAsync: allow,
    requestForegroundPermissionsAsync: allow,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 52.3724, longitude: 4.9003 } }),
  },
  OneSignal: {
    getPushSubscriptionId: async () => 'phone',
    hasNotificationPermission: async () => true,
  },
  I18nManager: constants({ isRTL: false }),
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  // This one can, too.
  RNGestureHandlerModule: {
    createGestureHandler() {},
    installUIRuntimeBindings: () => true,
    setGestureHandlerConfig() {},
    updateGestureHandlerConfig() {},
  },
  NativeDOMCxx: {
    getBoundingClientRect: () => frame,
    getParentNode: () => null,
    measure,
    measureInWindow: measure,
    setNativeProps() {},
  },
  NativeMicrotasksCxx: { queueMicrotask },
  RNCNetInfo: { getCurrentState: async () => ({ isConnected: true }) },
};

/** Each kit when it is first asked for, with the answers of this phone's `own` ones. */
export const createKits = (own: Record<string, object>) =>
  new Proxy<Record<string, unknown>>(
    {},
    {
      get(kits, name: string) {
        if (known[name] === null) return null;
        return (kits[name] ??= Object.assign(new Native(), known[name], own[name]));
      },
    },
  );
