import type { BackSteps, TakeBackButton } from './types';

const takers: { onPress: () => boolean | void }[] = [];

/** The key that is "back" on an Android keyboard, too. */
export const takeBackButton: TakeBackButton = (onPress) => {
  const taker = { onPress };
  takers.push(taker);
  return () => void takers.splice(takers.indexOf(taker), 1);
};

const isTaken = () => !!takers.findLast(({ onPress }) => onPress() !== false);

globalThis.document?.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if (isTaken()) event.preventDefault();
});

// The browser's back button only ever goes to an earlier entry of its history. So each step forward leaves
// one behind, and whoever comes upon it gets what a phone would do. All have the same address.
const { history } = globalThis;
const readStep = () => (history.state?.backStep as number | undefined) ?? 0;
let current = history ? readStep() : 0;
let goBackInApp = () => false;
/** Whether there is an entry for what opens without the navigator, such as a sheet. */
let isReady = false;

export const backSteps: BackSteps = {
  follow(goBack) {
    goBackInApp = goBack;
    return () => {
      if (goBackInApp === goBack) goBackInApp = () => false;
    };
  },
  add() {
    current += 1;
    history.pushState({ backStep: current }, '');
  },
};

if (history) {
  // Browsers pass over entries that a page has left without a press of its user's.
  document.addEventListener(
    'click',
    () => {
      if (!isReady) backSteps.add();
      isReady = true;
    },
    true,
  );

  window.addEventListener('popstate', () => {
    const step = readStep();
    const isBack = step < current;
    current = step;
    isReady = false;
    if (isBack && !isTaken() && !goBackInApp()) history.go(-step - 1);
  });
}
