import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import MapView from 'react-native-maps';

import { DeviceMap, type MapHandle } from './index';

jest.mock('react-native-maps/src/specs/NativeAirMapsModule', () => ({}));

const home = { latitude: 52.4, longitude: 4.9, latitudeDelta: 1, longitudeDelta: 1 };

// An end of the range that the kit isn't told is 0 on iPhones, and a map whose lowest zoom lies above
// its highest ends the app.
test('the lowest zoom of the map lies below its highest', () => {
  const { minZoom = 0, maxZoom = 0 } = render(<DeviceMap />).root.props;
  expect(minZoom).toBeLessThan(maxZoom);
});

test('a map that is sent somewhere before it is ready goes there then', () => {
  const fly = jest.spyOn(MapView.prototype, 'animateToRegion').mockReturnValue();
  const ref = createRef<MapHandle>();
  const { root } = render(<DeviceMap ref={ref} />);
  ref.current!.animateToRegion(home);
  expect(fly).not.toHaveBeenCalled();

  fireEvent(root, 'mapReady');
  expect(fly.mock.calls).toEqual([[home, undefined]]);
});

test('what stands on a map waits until that is ready', () => {
  const { root } = render(
    <DeviceMap>
      <View testID="pin" />
    </DeviceMap>,
  );
  expect(screen.queryByTestId('pin')).toBeNull();
  fireEvent(root, 'mapReady');
  expect(screen.getByTestId('pin')).toBeTruthy();
});

test('a map tells of its movements, but not of where its provider begins', () => {
  const onRegionChangeComplete = jest.fn();
  const { root } = render(<DeviceMap onRegionChangeComplete={onRegionChangeComplete} />);
  const rest = (isGesture: boolean) =>
    fireEvent(root, 'regionChangeComplete', { nativeEvent: { region: home, isGesture } });
  rest(false);
  expect(onRegionChangeComplete).not.toHaveBeenCalled();
  rest(true);
  rest(false);
  expect(onRegionChangeComplete.mock.calls).toEqual([
    [home, true],
    [home, false],
  ]);
});
