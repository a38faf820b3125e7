import type { Handlers } from './Handlers';

export const tariffs: Handlers<'tariffs'> = {
  getTariffTouByEvseIdPricePeriods: () => ({ granularity: 1, periods: [] }),
  getTariffByTariffGroupPricePeriods: () => [],
  getChargePointByEvseIdOffPeakSettings: () => ({ maxPower: 11 }),
};
