import type { Keys } from './types';

export type { KeyActions } from './types';

export const keys: Keys = {
  keyActions: () => ({}),
  focus() {},
  borrowFocus: () => () => {},
};
