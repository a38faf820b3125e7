import { setTimeout as wait } from 'node:timers/promises';

import { checkValue, fail } from './nativeKits';

type Props = Record<string, any>;

interface View {
  name: string;
  props: Props;
  /** React's own, to which events go. */
  instance: object;
  children: View[];
}

const WAIT_MS = 20_000;
const MAP_MS = 50;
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

const isMap = ({ name }: View) => name.endsWith('MapView');

/** What a driver sees and touches. React draws on it with the `renderer`, from the phone's `components`. */
export function createScreen(components: Set<string>) {
  let views: View[] = [];
  const readyMaps = new WeakSet();
  let tell: (instance: object, event: string, details: object) => void;

  // React Native's own bear such names.
  const hasComponent = (name: string) => /^(Android|RCT)/.test(name) || components.has(name);

  function openMap(instance: object) {
    readyMaps.add(instance);
    tell(instance, 'topMapReady', {});
    tell(instance, 'topRegionChangeComplete', { region: REGION, isGesture: true });
  }

  function checkMap(view: View, what: string) {
    if (isMap(view) && !readyMaps.has(view.instance)) fail(`${what} is lost: the map isn't ready`);
  }

  const renderer = {
    registerEventHandler: (handler: typeof tell) => void (tell = handler),
    createNode(_: number, name: string, __: number, props: Props | null, instance: object) {
      if (!hasComponent(name)) fail(`No installed kit brings ${name}`);
      if (props?.onLayout) {
        const layout = { x: 0, y: 0, width: 375, height: 100 };
        setTimeout(() => tell(instance, 'topLayout', { layout }));
      }
      const view = change({ name, props: {}, instance, children: [] }, props);
      if (isMap(view)) setTimeout(() => openMap(instance), MAP_MS);
      return view;
    },
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
      change({ ...view, children: [] }, props),
    appendChild(parent: View, child: View) {
      if (child.name === 'RCTRawText' && !/Text$/.test(parent.name)) {
        fail(`"${child.props.text}" stands in no text but in ${parent.name}`);
      }
      checkMap(parent, child.name);
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], view: View) => set.push(view),
    completeRoot: (_: number, drawn: View[]) => void (views = drawn),
    dispatchCommand: checkMap,
  };

  async function see(name: string, fits: (view: View) => boolean = () => true) {
    for (const end = Date.now() + WAIT_MS; Date.now() < end; await wait(20)) {
      const view = find(views, name, fits);
      if (view) return view;
    }
    return fail(`"${name}" isn't among ${views.flatMap(textsOf).join(' | ')}`);
  }

  return {
    hasComponent,
    renderer,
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
