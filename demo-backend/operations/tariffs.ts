/*
 * Tells the app how prices change over the hours and days. The price tables carry no dates: their
 * days are counted from today on the world's clock. The priceType of the tariff decides whether a
 * table applies; otherwise the list of prices is empty.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import type { World } from '../world/createWorld';
import { findEvse } from '../world/evses';
import { findTariff } from '../world/findTariff';
import type { Handlers } from './Handlers';

/** As the driver's clock counts days: he sits at this machine. */
const dayAfter = ({ clock }: World, days: number) => addDays(clock.now(), days);
const toText = (day: Date) => format(day, 'yyyy-MM-dd');

export const tariffs: Handlers<'tariffs'> = {
  getTariffTouByEvseIdPricePeriods: ({ world }, evseId) => {
    const { evse } = findEvse(world, evseId);
    // The first index counts days from today, the second hours: the price at [1][7] holds for
    // tomorrow at 07:00:00.
    const days =
      findTariff(world, evse.tariffId)?.priceType === 'energy tou' ? world.data.energyPrices : [];
    return {
      // Stands for an hour.
      granularity: 1,
      periods: days.flatMap((prices, day) =>
        prices.map((pricePerKwh, hour) => ({
          atDay: toText(dayAfter(world, day)),
          atTime: `${String(hour).padStart(2, '0')}:00:00`,
          pricePerKwh,
        })),
      ),
    };
  },

  getTariffByTariffGroupPricePeriods: ({ world }, tariffId, date) => {
    if (findTariff(world, tariffId)?.priceType !== 'standard_tod') return [];
    // Looks for the date among today and the six days after it. Today is offset 0, so the next
    // line tests for undefined, not for a falsy value.
    const day = [0, 1, 2, 3, 4, 5, 6].find((days) => toText(dayAfter(world, days)) === date);
    // getDay counts from Sunday as 0, so pricePeriods needs seven entries in that order.
    return day === undefined ? [] : world.data.pricePeriods[dayAfter(world, day).getDay()]!;
  },

  getChargePointByEvseIdOffPeakSettings: ({ world }, evseId) => {
    findEvse(world, evseId);
    return { maxPower: 11 };
  },
};
