import type { View } from 'react-native';

/** What to do, by the name of the pressed key. */
export type KeyActions = Record<string, (() => void) | false | undefined>;

/** Keys of a keyboard at the desk. Phones move the focus and press by themselves. */
export interface Keys {
  /** Properties of a view that answers to keys while it, or a field in it, has the focus. */
  keyActions(actions: KeyActions): object;
  /** Lets a view receive keys without a press on it. */
  focus(view: View | null): void;
  /**
   * Moves the focus into a view, and a modal view keeps it from its neighbours. The returned function
   * gives it back.
   */
  borrowFocus(view: View | null, isModal?: boolean): () => void;
}
