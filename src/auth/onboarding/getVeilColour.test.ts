/*
 * Checks the shade and the default opacity for both themes, that a minus sign is dropped, and that
 * 0.9 is the ceiling.
 */
import { getVeilColour } from './getVeilColour';

test.each([
  ['DARK', { darkOverlayOpacity: 1.5 }, 'rgba(0, 0, 0, 0.9)'],
  ['DARK', { darkOverlayOpacity: -0.5 }, 'rgba(0, 0, 0, 0.5)'],
  ['DARK', {}, 'rgba(0, 0, 0, 0.8)'],
  ['LIGHT', { lightOverlayOpacity: 0.4 }, 'rgba(255, 255, 255, 0.4)'],
  ['LIGHT', {}, 'rgba(255, 255, 255, 0.9)'],
])('%s with %j: %s', (theme, configuration, colour) => {
  expect(getVeilColour(theme, configuration)).toBe(colour);
});
