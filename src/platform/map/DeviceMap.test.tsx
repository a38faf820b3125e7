import { render } from '@testing-library/react-native';

import { DeviceMap } from './index';

jest.mock('react-native-maps/src/specs/NativeAirMapsModule', () => ({}));

// An end of the range that the kit isn't told is 0 on iPhones, and a map whose lowest zoom lies above
// its highest ends the app.
test('the lowest zoom of the map lies below its highest', () => {
  const { minZoom = 0, maxZoom = 0 } = render(<DeviceMap />).root.props;
  expect(minZoom).toBeLessThan(maxZoom);
});
