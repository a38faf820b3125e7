/*
 * Takes one button from labelled to loading and checks what must stay the same: its width, its
 * accessible name and the count of its presses. Nothing is really laid out here, so the widths are
 * sent in as layout events.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from './Button';

const label = 'Start charging';
const onPress = jest.fn();
const onPressIn = jest.fn();
beforeEach(() => jest.clearAllMocks());

const button = () => screen.getByRole('button', { name: label });
const box = () => {
  const [view] = button().children as ReturnType<typeof button>[];
  return view?.children[0] as ReturnType<typeof button>;
};

test('a loading button keeps its width and its name, and takes no press', () => {
  const element = (isLoading: boolean) => (
    <Button isLoading={isLoading} onPress={onPress} onPressIn={onPressIn}>
      {label}
    </Button>
  );
  render(element(false));
  const layOut = (width: number) =>
    fireEvent(box(), 'layout', { nativeEvent: { layout: { width } } });
  layOut(180);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(element(true));
  expect(screen.queryByText(label)).toBeNull();
  // This layout belongs to the spinner and must not replace the 180 measured with the label.
  layOut(190);
  expect(box()).toHaveStyle({ minWidth: 180 });
  // Only onPress is held back while the button loads; onPressIn still gets through.
  fireEvent(button(), 'pressIn');
  fireEvent.press(button());
  expect(onPressIn).toHaveBeenCalledTimes(1);
  expect(onPress).toHaveBeenCalledTimes(1);
});
