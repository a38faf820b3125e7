/*
 * Checks that MainNavLink throws when it has only a label.
 */
import { render } from '@testing-library/react-native';

import { MainNavLink } from './MainNavLink';

test('a link without a picture is refused', () => {
  // React logs what a render throws; the mock keeps that out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<MainNavLink label="Map" />)).toThrow(
    'Cannot initialize MainNavLink without icon, externalSVG or customSVG.',
  );
});
