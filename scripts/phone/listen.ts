import type { View } from './createScreen';
import type { Platform } from './findComponents';

/** Where a screen reader stops. */
export interface Stop {
  view: View;
  /** What it says there. */
  name: string;
  /** What the name is made of, where the view has none of its own. */
  parts: string[];
  /** What a press there reaches. */
  pressed?: View;
}

export interface Sheet {
  name: string;
  /** What is said first in it. */
  begin?: string;
}

const isText = ({ name }: View) => /^RCT(Selectable)?Text$/.test(name);
export const isField = ({ name }: View) => /TextInput/.test(name);
export const isMarker = ({ name }: View) => /^RNMaps(Google)?Marker$/.test(name);
const isCallout = ({ name }: View) => /Callout$/.test(name);
const isPressable = ({ props }: View) =>
  !!props.onClick && props.accessible !== false && props.focusable !== false;
/** Itself, or a view that holds nothing else. */
const isSheet = ({ props, children }: View): boolean =>
  props.role === 'dialog' || (children.length === 1 && isSheet(children[0]!));

const textOf = ({ props, children }: View): string => props.text ?? children.map(textOf).join('');
const toWords = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Goes through the screen as the system's screen reader does. */
export function listen(views: View[], platform: Platform) {
  const isIPhone = platform === 'ios';
  const stops: Stop[] = [];
  const sheets: Sheet[] = [];
  const faults = new Set<string>();

  const isHidden = ({ props }: View) =>
    props.display === 'none' ||
    props.activityState === 0 ||
    (isIPhone
      ? props.accessibilityElementsHidden === true
      : props.importantForAccessibility === 'no-hide-descendants');

  const isStop = (view: View) => {
    if (isText(view)) return !isIPhone || view.props.accessible !== false;
    const isControl = isField(view) || isMarker(view) || (!isIPhone && isPressable(view));
    return isControl || view.props.accessible === true;
  };

  function readParts(view: View): string[] {
    if (isHidden(view)) return [];
    // The provider of the map is told nothing but a title.
    if (isMarker(view)) return [view.props.title ?? ''];
    const { accessibilityLabel: name, accessibilityValue: value } = view.props;
    if (name) return [name, value?.text ?? ''];
    return isText(view) ? [textOf(view)] : view.children.flatMap(readParts);
  }

  function stopAt(view: View, pressed?: View) {
    const parts = readParts(view).map(toWords).filter(Boolean);
    const name = parts.join(', ');
    if (name) stops.push({ view, name, parts, pressed });
    else if (!isText(view)) {
      faults.add(`A control has no name: ${describe(view)}, after "${stops.at(-1)?.name ?? ''}"`);
    }
    if (isText(view)) return;
    if (isMarker(view)) {
      if (name && !view.children.some((child) => isCallout(child) && child.children.length)) {
        faults.add(`A press on "${name}" opens a bubble of the map's provider`);
      }
      return;
    }
    view.children.forEach((child) => goInto(child, name, pressed));
  }

  /** Within a stop an iPhone makes no other, and Android only at what can be pressed. */
  function goInto(view: View, name: string, pressed?: View) {
    if (isHidden(view)) return;
    const isControl = isPressable(view) || isField(view);
    if (!isControl) view.children.forEach((child) => goInto(child, name, pressed));
    else if (isIPhone) faults.add(`"${readParts(view).join()}" is out of reach in "${name}"`);
    else go(view, pressed);
  }

  function go(view: View, around?: View) {
    if (isHidden(view)) return;
    const pressed = isMarker(view) || view.props.onClick ? view : around;
    if (isStop(view)) return stopAt(view, pressed);
    const start = stops.length;
    goThrough(view, pressed);
    if (view.props.role !== 'dialog') return;
    sheets.push({ name: view.props.accessibilityLabel, begin: stops[start]?.name });
  }

  /** The system shows the topmost screen of a stack only. On an iPhone a modal view's neighbours are left out. */
  function goThrough({ name, children }: View, pressed?: View) {
    const shown = children.filter((child) => !isHidden(child));
    const only = /ScreenStack$/.test(name)
      ? shown.at(-1)
      : isIPhone && shown.findLast(({ props }) => props.accessibilityViewIsModal);
    const sheet = shown.findLast(isSheet);
    for (const child of only ? [only] : shown) {
      const start = stops.length;
      go(child, pressed);
      const first = stops[start];
      if (sheet && child !== sheet && first)
        faults.add(`"${first.name}" isn't closed off beneath a sheet`);
    }
  }

  views.forEach((view) => go(view));
  return { stops, sheets, faults: [...faults] };
}

/** Enough to find it in the code. */
const describe = ({ name, props, children }: View) =>
  [name, props.accessibilityRole, props.testID, children[0]?.props.testID]
    .filter(Boolean)
    .join(' ');
