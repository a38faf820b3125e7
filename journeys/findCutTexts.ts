import type { Page } from '@playwright/test';

/** What a driver can't read whole, also further down a list: a line for each such text. */
export const findCutTexts = (page: Page) => page.evaluate(findInPage);

// Runs in the page: it knows nothing that stands outside.
function findInPage() {
  const WIDTH = { from: 'left', to: 'right', overflow: 'overflowX', size: 'wide' } as const;
  const HEIGHT = { from: 'top', to: 'bottom', overflow: 'overflowY', size: 'high' } as const;
  type Axis = typeof WIDTH | typeof HEIGHT;

  /** The places of a text: several in a line where the reading direction changes. */
  const placesOf = (text: Node) => {
    const range = document.createRange();
    range.selectNodeContents(text);
    return [...range.getClientRects()].filter(({ width }) => width > 0);
  };

  const countLines = (places: DOMRect[]) => new Set(places.map(({ top }) => Math.round(top))).size;

  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  const isFilled = (element: Element) => {
    const { backgroundColor, backgroundImage, borderTopWidth } = getComputedStyle(element);
    const hasColour = !/^rgba.* 0\)$/.test(backgroundColor);
    return hasColour || backgroundImage !== 'none' || borderTopWidth !== '0px';
  };

  /** By how much a text sticks out of what cuts it off, or of the box that is drawn around it. */
  const findOverrun = (element: Element, places: DOMRect[], { from, to, overflow }: Axis) => {
    const start = Math.min(...places.map((place) => place[from]));
    const end = Math.max(...places.map((place) => place[to]));
    // The blank at which a line breaks may hang out.
    const slack = overflow === 'overflowX' && countLines(places) > 1 ? 8 : 1;
    let isInBox = false;
    for (let holder: Element | null = element; holder; holder = holder.parentElement) {
      const way = getComputedStyle(holder)[overflow];
      if (/auto|scroll/.test(way)) return 0;
      const isBox: boolean = !isInBox && isFilled(holder);
      isInBox ||= isBox;
      if (!isBox && way === 'visible') continue;
      const edges = holder.getBoundingClientRect();
      // Folded away, or beside the screen until it is called.
      if (start >= edges[to] || end <= edges[from]) return 0;
      const overrun = Math.round(Math.max(edges[from] - start, end - edges[to]));
      if (overrun > slack) return overrun;
    }
    return 0;
  };

  const hides = (element: Element, x: number, y: number) =>
    isShown(element) &&
    (isFilled(element) ||
      !!element.closest('svg, img, canvas, iframe') ||
      [...element.childNodes]
        .filter((node) => node instanceof Text)
        .flatMap(placesOf)
        .some(({ left, right, top, bottom }) => x > left && x < right && y > top && y < bottom));

  /** It can be drawn out from under whatever lies at its edge. */
  const isInSidewaysScroller = (element: Element) => {
    for (let holder: Element | null = element; holder; holder = holder.parentElement) {
      const canScroll = /auto|scroll/.test(getComputedStyle(holder).overflowX);
      if (canScroll && holder.scrollWidth > holder.clientWidth) return true;
    }
    return false;
  };

  /** How much lies under something else. Where all of it does, something else is looked at. */
  const findCover = (element: Element, { left, width, top, height }: DOMRect) => {
    const parts = [0.02, 0.2, 0.4, 0.6, 0.8, 0.98];
    const covered = parts.filter((part) => {
      const [x, y] = [left + width * part, top + height / 2] as const;
      const hits = document.elementsFromPoint(x, y);
      const own = hits.findIndex((hit) => element.contains(hit) || hit.contains(element));
      return hits.slice(0, own).some((hit) => hides(hit, x, y));
    });
    return covered.length < parts.length ? (width * covered.length) / parts.length : 0;
  };

  /** A button's label stands in its middle. The text of a row doesn't, and may have two lines. */
  const isLabel = (element: Element) =>
    element.closest('[role=button], [role=tab]') &&
    getComputedStyle(element).textAlign === 'center';

  const findFaults = (text: Text) => {
    const element = text.parentElement!;
    const places = placesOf(text);
    if (!places.length || !isShown(element)) return [];

    const cover = isInSidewaysScroller(element)
      ? 0
      : Math.max(...places.map((place) => findCover(element, place)));
    const lines = countLines(places);
    const faults = [WIDTH, HEIGHT].flatMap((axis) => {
      const overrun = findOverrun(element, places, axis);
      return overrun ? `${overrun} px too ${axis.size}` : [];
    });
    if (cover) faults.push(`${Math.ceil(cover)} px under something else`);
    if (lines > 1 && isLabel(element)) faults.push(`${lines} lines high`);
    return faults.map((fault) => `"${text.data}" is ${fault}`);
  };

  const findFaultInField = (field: HTMLInputElement) => {
    const { font, paddingLeft, paddingRight } = getComputedStyle(field);
    const pen = document.createElement('canvas').getContext('2d')!;
    pen.font = font;
    const room = field.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
    const overrun = Math.round(pen.measureText(field.placeholder).width - room);
    const isCut = overrun > 1 && !field.value && isShown(field);
    return isCut ? [`"${field.placeholder}" is ${overrun} px too wide`] : [];
  };

  // What takes no presses is else not found at a point.
  const style = document.createElement('style');
  style.textContent = '* { pointer-events: auto !important }';
  document.head.append(style);
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const fields = document.querySelectorAll<HTMLInputElement>('input[placeholder]');
  const faults = [...fields].flatMap(findFaultInField);
  while (texts.nextNode()) faults.push(...findFaults(texts.currentNode as Text));
  style.remove();
  return faults;
}
