import type { PowerHistorySchema, SessionChargingPeriodSchema } from '@/platform/backend-client';

/** How a session divides its time, each with its share. The car takes energy in "charging" only. */
const PERIODS = [
  ['waiting_for_start', 0.02],
  ['charging', 0.45],
  ['idle_suspended', 0.1],
  ['charging', 0.33],
  ['idle', 0.08],
  ['waiting_for_lock', 0.02],
] as const;
const CHARGING_SHARE = 0.78;
const IDLE_SHARE = 0.18;

/** 80 % of the battery of a family car, which came with the rest in it. */
const ROOM_WH = 48_000;
const BATTERY_WH = 60_000;

const SAMPLE_SECONDS = 30;

/** W, Wh and the battery's state after so many seconds at a charger of that many W. */
export const chargeAfter = (seconds: number, maxPower: number) => {
  const energy = Math.min(ROOM_WH, (maxPower * CHARGING_SHARE * seconds) / 3600);
  const wave = 1 + Math.sin(seconds / 7) / 20;
  return {
    energy: Math.round(energy),
    power: seconds > 0 && energy < ROOM_WH ? Math.round(maxPower * CHARGING_SHARE * wave) : 0,
    batteryPercent: Math.floor(((BATTERY_WH - ROOM_WH + energy) / BATTERY_WH) * 100),
    chargingSeconds: Math.round(seconds * CHARGING_SHARE),
    idleSeconds: Math.round(seconds * IDLE_SHARE),
  };
};

export const dividePeriods = (startedAt: string, seconds: number, amount: number) => {
  let begin = 0;
  return PERIODS.map(([state, share]): SessionChargingPeriodSchema => {
    const start = new Date(Date.parse(startedAt) + begin * 1000);
    begin += share * seconds;
    return {
      startedAt: start.toISOString(),
      state,
      durationInSeconds: Math.round(share * seconds),
      amount: state === 'charging' ? Math.round((amount * share * 100) / CHARGING_SHARE) / 100 : 0,
      freeEnergyWh: 0,
    };
  });
};

/** Samples in kW. The meter is silent while the charge is suspended. */
export const samplePower = (periods: SessionChargingPeriodSchema[], maxPower: number) =>
  periods.flatMap(({ startedAt, state, durationInSeconds }) => {
    if (state === 'idle_suspended') return [];
    const count = Math.ceil(durationInSeconds / SAMPLE_SECONDS);
    return Array.from({ length: count }, (_, index): PowerHistorySchema => {
      const timestamp = new Date(Date.parse(startedAt) + index * SAMPLE_SECONDS * 1000);
      const value = state === 'charging' ? (maxPower / 1000) * (1 + Math.sin(index) / 40) : 0;
      return { timestamp: timestamp.toISOString(), value: Math.round(value * 100) / 100 };
    });
  });
