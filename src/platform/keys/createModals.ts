interface Element {
  /** Its children are of the same kind. */
  parentElement: { children: Iterable<unknown> } | null;
}

/**
 * Keeps track of modal views: of those that stand side by side only the topmost can be reached, and none of
 * its neighbours. `cover` closes off a neighbour, or opens it again.
 */
export function createModals<View extends Element>(
  cover: (neighbour: View, isCovered: boolean) => void,
) {
  const modals = new Set<View>();
  const covered = new WeakSet<View>();

  function renew(parent: View['parentElement']) {
    const views = [...(parent?.children ?? [])] as View[];
    const top = views.findLast((view) => modals.has(view));
    for (const view of views) {
      const isCovered = !!top && view !== top;
      if (isCovered === covered.has(view)) continue;
      if (isCovered) covered.add(view);
      else covered.delete(view);
      cover(view, isCovered);
    }
  }

  /** The returned function tells that the view has gone. */
  return (modal: View) => {
    const parent = modal.parentElement;
    modals.add(modal);
    renew(parent);
    return () => {
      modals.delete(modal);
      renew(parent);
    };
  };
}
