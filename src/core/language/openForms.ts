import { getTextDirection } from '@/translations';

/** Each tells whether it holds what the driver has typed and not sent yet. */
export const openForms = new Set<() => boolean>();

/** A language that reads the other way restarts the app, and what he is typing would be lost. */
export const wouldLoseTyping = (tag: string) =>
  getTextDirection(tag) !== getTextDirection() && [...openForms].some((isTyped) => isTyped());
