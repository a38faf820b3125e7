export function fail(fault: unknown): never {
  console.error(fault);
  process.exit(1);
}

/** Native code ends the app where it finds such a value in what it reads. */
export function checkValue(value: unknown, place: string) {
  if (typeof value === 'number' && !Number.isFinite(value)) fail(`${place} is ${value}`);
  if (typeof value !== 'object' || value === null) return;
  for (const [name, part] of Object.entries(value)) {
    if (part === null) fail(`${place}.${name} is null`);
    checkValue(part, `${place}.${name}`);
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

/** Those of which the app needs an answer. */
const known: Record<string, object | null> = {
  DeviceInfo: constants({ Dimensions: { window, screen: window } }),
  // Only an app for developers has it.
  EXDevLauncher: null,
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

export const createKits = (own: object) =>
  new Proxy<Record<string, unknown>>(
    { ...known, ...own },
    {
      get(kits, name: string) {
        const kit = kits[name];
        if (kit === null || kit instanceof Native) return kit;
        return (kits[name] = Object.assign(new Native(), kit));
      },
    },
  );
