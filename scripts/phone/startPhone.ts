import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

// @ts-expect-error React's own comes without types.
import * as nativeRuntimeScheduler from 'scheduler';

import { checkValue, createKits, fail, Native } from './nativeKits';

type Props = Record<string, any>;

interface View {
  name: string;
  props: Props;
  /** React's own, to which events go. */
  instance: object;
  children: View[];
}

const WAIT_MS = 20_000;
const REGION = { latitude: 52.37, longitude: 4.9, latitudeDelta: 0.08, longitudeDelta: 0.04 };

/** The topmost view that bears the name, or the nearest around it that fits. */
function find(
  views: View[],
  name: string,
  fits: (view: View) => boolean,
  around?: View,
): View | undefined {
  for (const view of views.toReversed()) {
    const nearest = fits(view) ? view : around;
    const isNamed = [view.props.accessibilityLabel, view.props.text].includes(name);
    const found = (isNamed && nearest) || find(view.children, name, fits, nearest);
    if (found) return found;
  }
}

const textsOf = ({ props, children }: View): string[] =>
  props.text ? [props.text] : children.flatMap(textsOf);

function change(view: View, props: Props | null): View {
  for (const name in props) checkValue(props[name], `${view.name}.${name}`);
  return { ...view, props: { ...view.props, ...props } };
}

/** Runs the script of that file on a phone whose kits do nothing, and whose network leads to the backend. */
export function startPhone(file: string, backendUrl: string) {
  const entries: Record<string, () => any> = {};
  let screen: View[] = [];
  let tell: (instance: object, event: string, details: object) => void;

  /** What React draws with. */
  const nativeFabricUIManager = {
    registerEventHandler: (handler: typeof tell) => void (tell = handler),
    createNode(_: number, name: string, __: number, props: Props | null, instance: object) {
      const report = (event: string, details: object) =>
        setTimeout(() => tell(instance, event, details));
      if (props?.onLayout) report('topLayout', { layout: { x: 0, y: 0, width: 375, height: 100 } });
      if (/MapView$/.test(name)) {
        report('topMapReady', {});
        report('topRegionChangeComplete', { region: REGION, isGesture: true });
      }
      return change({ name, props: {}, instance, children: [] }, props);
    },
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
      change({ ...view, children: [] }, props),
    appendChild(parent: View, child: View) {
      if (child.name === 'RCTRawText' && !/Text$/.test(parent.name)) {
        fail(`"${child.props.text}" stands in no text but in ${parent.name}`);
      }
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (views: View[], view: View) => views.push(view),
    completeRoot: (_: number, views: View[]) => void (screen = views),
    dispatchCommand() {},
  };

  async function answer(id: number, method: string, url: string, headers: any, data: any) {
    const { pathname, search } = new URL(url);
    const request = { method, headers, body: data.string };
    const response = await fetch(backendUrl + pathname + search, request);
    const text = await response.text();
    const emit = (event: string, ...details: unknown[]) =>
      entries.RCTDeviceEventEmitter!().emit(event, [id, ...details]);
    emit('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url);
    emit('didReceiveNetworkData', text);
    emit('didCompleteNetworkResponse', null, false);
  }
  let lastId = 0;
  const kits = createKits({
    Networking: {
      sendRequest(request: any, second: any, id: number, headers: any, data: any) {
        if (typeof request === 'string') return void answer(id, request, second, headers, data);
        // An iPhone numbers its requests itself.
        second((lastId += 1));
        void answer(lastId, request.method, request.url, request.headers, request.data);
      },
    },
    // Functions aren't copied to the thread that draws: here it is the same.
    Worklets: {
      createSerializableArray: (jobs: unknown) => jobs,
      createSerializableObject: () => ({}),
      scheduleOnUI: (jobs: (() => void)[]) => jobs.forEach((job) => job()),
    },
  });

  const now = () => performance.now();
  let errorUtils: object;
  const phone = vm.createContext({
    TextEncoder,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: clearTimeout,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () =>
      new Proxy({}, { get: (_, name) => (/ViewManager/.test(String(name)) ? undefined : {}) }),
    RN$handleException: fail,
    RN$registerCallableModule: (name: string, get: () => any) => void (entries[name] = get),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager,
    nativeLoggingHook: (text: string, level: number) => level > 1 && fail(text),
    nativeModuleProxy: kits,
    nativeRuntimeScheduler,
    expo: {
      modules: kits,
      EventEmitter: Native,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
    // The error reporter would keep for itself what is thrown while a module loads.
    get ErrorUtils() {
      return errorUtils;
    },
    set ErrorUtils(utils) {
      errorUtils = Object.assign(utils, { reportFatalError: fail });
    },
    // Lets the animation kit draw by itself, as in a browser.
    jest: {},
    __workletsModuleProxy: kits.Worklets,
    _getAnimationTimestamp: now,
  });
  vm.runInContext('var global = globalThis; Function.prototype.__remoteFunction = true', phone);
  vm.runInContext(readFileSync(file, 'utf8'), phone, file);
  entries.AppRegistry!().runApplication('src', { rootTag: 1 });

  async function see(name: string, fits: (view: View) => boolean = () => true) {
    for (const end = now() + WAIT_MS; now() < end; await wait(20)) {
      const view = find(screen, name, fits);
      if (view) return view;
    }
    return fail(`"${name}" isn't among ${screen.flatMap(textsOf).join(' | ')}`);
  }

  return {
    see,
    async press(name: string) {
      const { instance } = await see(name, ({ props }) => props.onClick);
      tell(instance, 'topClick', {});
    },
    async type(name: string, text: string) {
      const { instance } = await see(name, (view) => /TextInput/.test(view.name));
      tell(instance, 'topChange', { text, eventCount: 1 });
    },
  };
}
