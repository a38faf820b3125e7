/** What a driver has before his eyes. */
export interface Sight {
  /** Each text on the screen. */
  shows: string[];
  /** Each text that has been there since `forget`, however short. */
  said: string[];
  isWaiting: boolean;
  /** What can be pressed. */
  ways: string[];
}

declare global {
  interface Window {
    witness: {
      look: () => Sight;
      /** Gives what is on the screen at that moment. */
      forget: () => string[];
      /** From now on. */
      watch: () => void;
      /** What has come, gone or moved since, however short. Figures may go on. */
      changes: () => string[];
    };
  }
}

const ROLES = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'option', 'combobox'];
const PRESSABLE = ['button', 'a[href]', ...ROLES.map((role) => `[role=${role}]`)].join();

/** Notes in the page what a driver could read there. */
export const witness = [installWitness, PRESSABLE] as const;

// Runs before the app does: it knows nothing that stands outside.
function installWitness(pressable: string) {
  if (window !== window.top) return;
  const paint = requestAnimationFrame.bind(window);
  const said = new Set<string>();

  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  const read = (root: Node = document) => {
    const texts: string[] = [];
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    for (let node: Node | null = walker.currentNode; node; node = walker.nextNode()) {
      const text = node instanceof Text && node.data.trim();
      const holder = node.parentElement;
      // What the pins say depends on where the map has come to rest.
      if (!text || !holder || holder.closest('[data-testid=map]')) continue;
      if (isShown(holder)) texts.push(text);
    }
    return texts;
  };
  const note = (root?: Node) => read(root).forEach((text) => said.add(text));

  let isDue = false;
  const noteAll = () => {
    isDue = false;
    note();
  };
  const watcher = new MutationObserver((changes) => {
    // The clock may take a message away before the next picture.
    changes.forEach(({ type, target, addedNodes }) =>
      type === 'characterData' ? note(target) : addedNodes.forEach((node) => note(node)),
    );
    if (!isDue) paint(noteAll);
    isDue = true;
  });
  watcher.observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributes: true,
  });

  /** The phone's clock doesn't move what slides. */
  const finishSlides = () =>
    document.getAnimations().forEach((animation) => {
      if (Number.isFinite(animation.effect?.getComputedTiming().endTime)) animation.finish();
    });

  const isWithinReach = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return !!hit && (element.contains(hit) || hit.contains(element));
  };

  const changes: string[] = [];
  // Nor what only fingers notice: the kit for gestures sets that anew with each drawing, in two steps.
  const withoutFigures = (text: string | null) =>
    (text ?? '').replace(/(touch-action|user-select): [\w-]+;? ?/g, '').replace(/\d+/g, '0');
  const describe = (node: Node) => {
    const { outerHTML, textContent } = node as Element;
    return withoutFigures(outerHTML ?? textContent).slice(0, 300);
  };
  const guard = new MutationObserver((records) => {
    for (const { type, target, addedNodes, removedNodes, attributeName, oldValue } of records) {
      // The battery of a car that charges.
      if (attributeName === 'fill') continue;
      const value = (target as Element).getAttribute?.(attributeName ?? '') ?? target.nodeValue;
      if (type === 'childList') {
        addedNodes.forEach((node) => changes.push(`+ ${describe(node)}`));
        removedNodes.forEach((node) => changes.push(`- ${describe(node)}`));
      } else if (withoutFigures(value) !== withoutFigures(oldValue)) {
        changes.push(`${attributeName ?? 'text'}: ${oldValue} > ${value} in ${describe(target)}`);
      }
    }
  });

  window.witness = {
    watch: () =>
      guard.observe(document.body, {
        subtree: true,
        childList: true,
        attributeOldValue: true,
        characterDataOldValue: true,
      }),
    changes: () => changes,
    forget: () => {
      said.clear();
      return read();
    },
    look: () => {
      finishSlides();
      note();
      return {
        shows: read(),
        said: [...said],
        isWaiting: [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some(
          isShown,
        ),
        ways: [...document.querySelectorAll(pressable)]
          .filter((element) => !element.matches('[aria-disabled=true], :disabled'))
          .filter((element) => isShown(element) && isWithinReach(element))
          .map((element) => element.getAttribute('aria-label') || element.textContent || ''),
      };
    },
  };
}
