import { createModals } from './createModals';

const parent = { children: [] as object[] };
const createView = (name: string) => ({ name, parentElement: parent });
type View = ReturnType<typeof createView>;

const screen = createView('screen');
const late = createView('late');
const first = createView('first');
const second = createView('second');

test('of all sheets over a screen only the topmost is open, in whatever order they come and go', () => {
  const covered = new Set<View>();
  const open = createModals<View>((view, isCovered) =>
    isCovered ? covered.add(view) : covered.delete(view),
  );
  const findOpen = () => parent.children.filter((view) => !covered.has(view as View));

  parent.children = [screen, second];
  const closeSecond = open(second);
  expect(findOpen()).toEqual([second]);

  // It comes later, but lies beneath. So does what the screen shows only now.
  parent.children = [screen, late, first, second];
  const closeFirst = open(first);
  expect(findOpen()).toEqual([second]);

  parent.children = [screen, late, first];
  closeSecond();
  expect(findOpen()).toEqual([first]);

  parent.children = [screen, late];
  closeFirst();
  expect(findOpen()).toEqual([screen, late]);
});
