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

/** What a driver sees and touches. React draws on it with the `renderer`. */
export function createScreen() {
  let views: View[] = [];
  let tell: (instance: object, event: string, details: object) => void;

  const renderer = {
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
    appendChildToSet: (set: View[], view: View) => set.push(view),
    completeRoot: (_: number, drawn: View[]) => void (views = drawn),
    dispatchCommand() {},
  };

  async function see(name: string, fits: (view: View) => boolean = () => true) {
    for (const end = Date.now() + WAIT_MS; Date.now() < end; await wait(20)) {
      const view = find(views, name, fits);
      if (view) return view;
    }
    return fail(`"${name}" isn't among ${views.flatMap(textsOf).join(' | ')}`);
  }

  return {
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
