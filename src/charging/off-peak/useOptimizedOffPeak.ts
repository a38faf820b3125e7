import { useState } from 'react';

import { useGetTariffOffPeakSettingsQuery } from '@/backend/tariff';
import type { EVSESchema, Identifier, TariffSchema } from '@/platform/backend-client';
import { addToDate, getDateByString, useScreenFocusEffect } from '@/shared';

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
  const [plan, setPlan] = useState(() => getDefaultPlan(tariff));
  useScreenFocusEffect({ onBlur: () => setPlan(getDefaultPlan(tariff)) });

  const { data: maxPower, isError } = useGetTariffOffPeakSettingsQuery(String(evseId), {
    skip: !isTariffOptimizedOffPeak,
  });
  const offPeakMaxPowerInKwh = isError && evse ? (evse.maxPower ?? 0) / 1000 : (maxPower ?? 1);

  return {
    offPeakMaxPowerInKwh,
    isOptimizedChargingAvailable: isTariffOptimizedOffPeak && isOffPeakPossible(tariff, plan),
    optimizedOffPeakData: plan,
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
    ? getDateByString(defaultChargeByTime)
    : addToDate(new Date(), 1, 'hour'),
  targetCharge: defaultTopUpKwh ?? 0,
});
