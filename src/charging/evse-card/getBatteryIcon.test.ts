import * as icons from '@/design_system/icons';

import { getBatteryIcon } from './getBatteryIcon';

test.each([
  [100, 'batteryFull'],
  [92, 'batteryFull'],
  [91, 'batteryThreeQuarters'],
  [70, 'batteryThreeQuarters'],
  [69, 'batteryHalf'],
  [40, 'batteryHalf'],
  [39, 'batteryQuarter'],
  [3, 'batteryQuarter'],
  [2, 'batteryEmpty'],
  [undefined, 'batteryEmpty'],
] as const)('%s %% is shown as %s', (percent, icon) => {
  expect(getBatteryIcon(percent)).toBe(icons[icon]);
});
