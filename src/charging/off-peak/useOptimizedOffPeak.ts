/*
 * Holds the driver's plan, asks for the power at the charge point and prices the plan anew on each
 * render. The two handlers change one half of the plan each and leave the other alone. While the
 * power is still being fetched, a possible plan is reported as expected; once the query has ended,
 * as available.
 */
import { useState } from 'react';

import { useGetTariffOffPeakSettingsQuery } from '@/backend/tariff';
import type { EVSESchema, Identifier, TariffSchema } from '@/platform/backend-client';
import { addToDate, getNextByString } from '@/shared/dates/dates';

import {
  getBoostPrice,
  getOptimizedPrice,
  isOffPeakPossible,
  type OffPeakPlan,
} from './planOffPeak';

interface OptimizedOffPeakOptions {
  evseId: Identifier;
  evse?: EVSESchema;
  tariff: Partial<TariffSchema>;
  isTariffOptimizedOffPeak: boolean;
}

/** The driver's plan for a charge at night prices, and what it costs with them and without. */
export function useOptimizedOffPeak({
  evseId,
  evse,
  tariff,
  isTariffOptimizedOffPeak,
}: OptimizedOffPeakOptions) {
  // The default is taken from the tariff of the first render only. A later tariff changes the
  // prices, but not a plan the driver may have altered.
  const [plan, setPlan] = useState(() => getDefaultPlan(tariff));

  const { data, isError, isSuccess } = useGetTariffOffPeakSettingsQuery(String(evseId), {
    skip: !isTariffOptimizedOffPeak,
  });
  // Until the power is known, a plan would hold too few kWh at a wrong price.
  const isPowerKnown = isError || isSuccess;
  // Brings the power to the scale that is multiplied by hours to give kWh: 11000 becomes 11.
  const ownMaxPower = (evse?.maxPower ?? 0) / 1000;
  // A failed query counts as known too, so the charge point's own power takes over instead of a
  // wait without end.
  const offPeakMaxPowerInKwh = isPowerKnown ? (data ?? ownMaxPower) : 1;
  const isPossible = isTariffOptimizedOffPeak && isOffPeakPossible(tariff, plan);

  return {
    offPeakMaxPowerInKwh,
    isOptimizedChargingAvailable: isPossible && isPowerKnown,
    isOptimizedChargingExpected: isPossible && !isPowerKnown,
    optimizedOffPeakData: plan,
    // Built on the old plan, so that a time and a charge set in the same render don't undo each
    // other.
    handleChargeByTime: (chargeByTime: Date) => setPlan((old) => ({ ...old, chargeByTime })),
    handleTargetCharge: (targetCharge: number) => setPlan((old) => ({ ...old, targetCharge })),
    optimizedPrice: isTariffOptimizedOffPeak
      ? getOptimizedPrice(tariff, plan, offPeakMaxPowerInKwh)
      : undefined,
    boostPrice: isTariffOptimizedOffPeak ? getBoostPrice(tariff, plan) : undefined,
  };
}

const getDefaultPlan = ({
  defaultChargeByTime,
  defaultTopUpKwh,
}: Partial<TariffSchema>): OffPeakPlan => ({
  chargeByTime: defaultChargeByTime
    ? getNextByString(defaultChargeByTime)
    : addToDate(new Date(), 1, 'hour'),
  targetCharge: defaultTopUpKwh ?? 0,
});
