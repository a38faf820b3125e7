/*
 * Checks which line ChargingAllowance writes for either current under combined, separate and
 * disabled allowances, where an empty expectation means that nothing at all may be drawn.
 */
import { render, screen } from '@testing-library/react-native';

import '@/translations';

import { ChargingAllowance } from './ChargingAllowance';

const noneLeft = { allowance: 50, usage: 50 };
/**
 * 50 - 37.504 leaves 12.496, which has to appear rounded as 12.5.
 */
const someLeft = { allowance: 50, usage: 37.504 };

test.each([
  ['AC', 'combined', someLeft, '12.5 kWh left of 50 kWh'],
  ['DC', 'combined', someLeft, ''],
  ['AC', 'separate', noneLeft, 'AC 0 kWh left of 50 kWh'],
  ['DC', 'separate', { allowance: 0, usage: 0 }, 'DC 0 kWh left of 0 kWh'],
  ['DC', 'separate', { allowance: 10 }, ''],
  ['AC', 'none', someLeft, ''],
] as const)('%s of a plan with allowances %s: %o', (type, kind, figures, expected) => {
  render(
    <ChargingAllowance
      type={type}
      isChargingAllowanceSeparate={kind === 'separate'}
      isChargingAllowanceDisabled={kind === 'none'}
      {...figures}
    />,
  );
  // An empty text can't be searched for, so these rows check the whole tree instead.
  if (expected) expect(screen.getByText(expected)).toBeVisible();
  else expect(screen.toJSON()).toBeNull();
});
