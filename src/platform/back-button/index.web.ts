import type { TakeBackButton } from './types';

const takers: { onPress: () => boolean | void }[] = [];

/** The key that is "back" on an Android keyboard, too. */
export const takeBackButton: TakeBackButton = (onPress) => {
  const taker = { onPress };
  takers.push(taker);
  return () => void takers.splice(takers.indexOf(taker), 1);
};

globalThis.document?.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if (takers.findLast(({ onPress }) => onPress() !== false)) event.preventDefault();
});
