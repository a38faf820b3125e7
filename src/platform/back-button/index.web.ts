import type { TakeBackButton } from './types';

const takers: { onPress: () => void }[] = [];

/** The key that is "back" on an Android keyboard, too. */
export const takeBackButton: TakeBackButton = (onPress) => {
  const taker = { onPress };
  takers.push(taker);
  return () => void takers.splice(takers.indexOf(taker), 1);
};

globalThis.document?.addEventListener('keydown', (event) => {
  const taker = takers.at(-1);
  if (event.key !== 'Escape' || event.defaultPrevented || !taker) return;
  event.preventDefault();
  taker.onPress();
});
