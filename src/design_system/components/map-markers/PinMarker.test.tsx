/*
 * Checks the memo of `PinMarker` by a testID, which isn't compared.
 */
import { render, screen } from '@testing-library/react-native';

import { PinMarker } from './PinMarker';

test('a pin is drawn again only for what changes its picture', () => {
  render(<PinMarker testID="first" acDc="AC" />);
  screen.rerender(<PinMarker testID="second" acDc="AC" onImageLoaded={() => {}} />);
  expect(screen.queryByTestId('first')).not.toBeNull();

  // The new `acDc` lets the render through, and the waiting testID comes along with it.
  screen.rerender(<PinMarker testID="second" acDc="DC" />);
  expect(screen.queryByTestId('second')).not.toBeNull();
  expect(screen.queryByText('DC')).not.toBeNull();
});
