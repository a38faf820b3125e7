/*
 * Holds two days of hourly energy prices, 24 to a day, and a week of price periods. Each weekday
 * gets three periods that meet at 07:00 and 19:00 and close at midnight, written '00:00:00'; move
 * one border and its neighbour must follow.
 */
import type { PricePeriodSchema } from '@/platform/backend-client';

/** By the hour, today and tomorrow. At noon the sun pays. */
export const energyPrices = [
  [
    0.18, 0.17, 0.16, 0.16, 0.17, 0.2, 0.26, 0.33, 0.35, 0.3, 0.22, 0.12, 0, 0.08, 0.14, 0.21, 0.29,
    0.38, 0.41, 0.39, 0.34, 0.28, 0.23, 0.2,
  ],
  [
    0.19, 0.18, 0.17, 0.17, 0.18, 0.22, 0.28, 0.34, 0.36, 0.32, 0.27, 0.24, 0.21, 0.2, 0.22, 0.26,
    0.33, 0.4, 0.42, 0.4, 0.35, 0.3, 0.25, 0.21,
  ],
];

/**
 * One object stands in all seven days, so a change made to it in place shows in each.
 */
const night: PricePeriodSchema = { startTime: '00:00:00', endTime: '07:00:00', energyPerKwh: 0.22 };

/** The days of a week from Sunday. */
export const pricePeriods: PricePeriodSchema[][] = [0, 1, 2, 3, 4, 5, 6].map((weekday) => {
  const isWeekend = weekday === 0 || weekday === 6;
  return [
    night,
    {
      startTime: '07:00:00',
      endTime: '19:00:00',
      connectionFee: 0.5,
      energyPerKwh: isWeekend ? 0.33 : 0.42,
      duration: { billableUnit: 15, fee: 0.1 },
      idle: { billableUnit: 5, fee: isWeekend ? 0.25 : 0.5 },
    },
    { startTime: '19:00:00', endTime: '00:00:00', energyPerKwh: 0.36 },
  ];
});
