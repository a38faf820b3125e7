import type {
  ChargingSessionScheduleSchema,
  ChargingSessionSchema,
} from '@/platform/backend-client';

/** Wh that the subscription still gives for free; none before the first free energy is counted. */
export function calculateRemainingAllowance(lastPeriod: ChargingSessionSchema['lastPeriod']) {
  const allowance = Number(lastPeriod?.maxAllowanceWh ?? 0);
  const used = Number(lastPeriod?.freeEnergyWh ?? 0);
  return allowance && used ? allowance - used : 0;
}

/** The entry that is in force now: the last one whose time has come. */
export const getCurrentSmartChargingSchedule = (
  schedule?: ChargingSessionScheduleSchema[] | null,
) => schedule?.findLast(({ timestamp }) => Date.parse(timestamp) < Date.now()) ?? null;
