const nothing = [{ transform: 'none' }, { transform: 'none' }];

/**
 * Lets an element be moved as one picture. Chromium arranges all layers of the page anew for each
 * transform that comes from a script, which takes longer than a frame with hundreds of markers; an
 * element with an animation is spared that. This one stands still and adds nothing.
 */
export const keepAsLayer = (element: HTMLElement) =>
  element.animate(nothing, { duration: 1e9, composite: 'add' }).pause();
