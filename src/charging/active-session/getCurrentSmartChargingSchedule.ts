import type { ChargingSessionScheduleSchema } from '@/platform/backend-client';

/** The entry that is in force now: the last one whose time has come. */
export const getCurrentSmartChargingSchedule = (
  schedule?: ChargingSessionScheduleSchema[] | null,
) => schedule?.findLast(({ timestamp }) => Date.parse(timestamp) < Date.now()) ?? null;
