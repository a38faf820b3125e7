/*
 * Holds the tree of views that React draws, and lets a driver find, press and type by spoken
 * names. React builds nodes through `renderer` and hands over a finished tree in `completeRoot`;
 * `hear` lays the changes made past React over it and passes it to `listen`. Presses and typing go
 * back through `tell`, which has a value only once `registerEventHandler` has been called.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { createMaps, isMap } from './createMaps';
import type { Platform } from './findComponents';
import { isField, isMarker, listen, type Stop } from './listen';
import { checkValue, fail } from './nativeKits';

type Props = Record<string, any>;

/**
 * A clone keeps the `instance`, so compare that and not the object to know a view again.
 */
export interface View {
  name: string;
  props: Props;
  /** React's own, to which events go. */
  instance: object;
  children: View[];
}

const WAIT_MS = 10_000;

/**
 * Checks only the new props and merges them into a copy. Null props change nothing.
 */
function change(view: View, props: Props | null): View {
  for (const name in props) checkValue(props[name], `${view.name}.${name}`);
  return { ...view, props: { ...view.props, ...props } };
}

/** What a driver hears and touches. React draws on it with the `renderer`, from the phone's `components`. */
export function createScreen(platform: Platform, components: Set<string>, isStill: boolean) {
  let views: View[] = [];
  /** The first picture is yet to come. */
  let changedAt = Infinity;
  /** What animations and the app itself change past React. */
  const changed = new WeakMap<object, Props>();
  let tell: (instance: object, event: string, details: object) => void;
  // Wrapped, since `tell` has no value yet at this point.
  const maps = createMaps((...event) => tell(...event), isStill);

  // React Native's own bear such names.
  const hasComponent = (name: string) => /^(Android|RCT)/.test(name) || components.has(name);

  const renderer = {
    registerEventHandler: (handler: typeof tell) => void (tell = handler),
    createNode(_: number, name: string, __: number, props: Props | null, instance: object) {
      if (!hasComponent(name)) fail(`No installed kit brings ${name}`);
      if (props?.onLayout) {
        const layout = { x: 0, y: 0, width: 375, height: 100 };
        // Told only after this call has returned, with the same size for every view.
        setTimeout(() => tell(instance, 'topLayout', { layout }));
      }
      const view = change({ name, props: {}, instance, children: [] }, props);
      if (isMap(view)) maps.open(view);
      return view;
    },
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
      change({ ...view, children: [] }, props),
    appendChild(parent: View, child: View) {
      // Raw text may stand in `RCTText` but not in `RCTView`. The fault is only noted, and the
      // child is appended all the same.
      if (child.name === 'RCTRawText' && !/Text$/.test(parent.name)) {
        fail(`"${child.props.text}" stands in no text but in ${parent.name}`);
      }
      if (isMap(parent)) maps.check(parent, child.name);
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], view: View) => set.push(view),
    completeRoot(_: number, drawn: View[]) {
      views = drawn;
      changedAt = Date.now();
    },
    dispatchCommand(view: View, command: string, values: any[]) {
      if (!isMap(view)) return;
      maps.check(view, command);
      maps.move(view, command, values);
    },
  };

  function changePastReact(view: View | undefined, props: Props) {
    changedAt = Date.now();
    // Kept by instance, so it outlives React's clones.
    if (view) changed.set(view.instance, { ...changed.get(view.instance), ...props });
  }

  // Goes depth first and by instance, as `child` may be an older clone than the one drawn. A
  // topmost view has no parent here.
  function findParent(child: View, among = views): View | undefined {
    for (const view of among) {
      const isParent = view.children.some(({ instance }) => instance === child.instance);
      const parent = isParent ? view : findParent(child, view.children);
      if (parent) return parent;
    }
  }
  /** As React Native's own nodes see the screen. */
  const nodes = {
    getParentNode: (view: View) => findParent(view)?.instance,
    getChildNodes: (view: View) => view.children.map(({ instance }) => instance),
    setNativeProps: changePastReact,
  };

  // Copies the tree with the changes past React on top of React's props; `views` itself stays as
  // drawn.
  const look = (view: View): View => ({
    ...view,
    props: { ...view.props, ...changed.get(view.instance) },
    children: view.children.map(look),
  });
  const hear = () => listen(views.map(look), platform);

  /** Where two are wanted, the later one lies on top. */
  async function find(
    name: string,
    isWanted = ({ name: said, parts }: Stop) => [said, ...parts].includes(name),
  ) {
    // Hears the screen afresh every 20 ms for up to 10 seconds, as the wanted stop may yet be
    // drawn.
    for (const end = Date.now() + WAIT_MS; Date.now() < end; await wait(20)) {
      const stop = hear().stops.findLast(isWanted);
      if (stop) return stop;
    }
    const names = hear().stops.map((stop) => stop.name);
    throw new Error(`"${name}" isn't among ${names.join(' | ')}`);
  }

  return {
    hasComponent,
    renderer,
    nodes,
    hear,
    // A function, since a plain value would stay at Infinity.
    changedAt: () => changedAt,
    see: (name: string) => find(name),
    async press(name: string) {
      // `pressed` may be a view around the stop: a text within a view that has `onClick` passes
      // the press to that view.
      const { pressed } = await find(name);
      if (!pressed) throw new Error(`"${name}" can't be pressed`);
      tell(pressed.instance, isMarker(pressed) ? 'topPress' : 'topClick', {});
    },
    async type(name: string, text: string) {
      // Part of the name is enough here, unlike in `press`: "mail" finds "E-mail address".
      const { view } = await find(name, (stop) => isField(stop.view) && stop.name.includes(name));
      tell(view.instance, 'topFocus', {});
      // Nobody types before the app knows where.
      await wait();
      tell(view.instance, 'topChange', { text, eventCount: 1 });
    },
  };
}
