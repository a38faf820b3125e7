import { SessionStatusEnum } from '@/platform/backend-client';

const { Expired, Failed, Finished, Pending, Starting, Stopping, Unknown } = SessionStatusEnum;
const { WaitingForLock, WaitingForStart } = SessionStatusEnum;

const WAITS = 0;
const CHARGES = 1;
const IS_OVER = 2;
const HAS_ENDED = 3;

const stages = new Map<string, number>([
  [Pending, WAITS],
  [WaitingForStart, WAITS],
  [Starting, WAITS],
  [WaitingForLock, IS_OVER],
  [Finished, HAS_ENDED],
  [Failed, HAS_ENDED],
  [Expired, HAS_ENDED],
]);

/**
 * A charge goes only forward: it waits for its car, charges, waits for its cable to be taken, has ended. One whose
 * status this version doesn't know charges, so that it can still be stopped.
 */
export const stageOf = (status?: string | null) =>
  status ? (stages.get(status) ?? CHARGES) : WAITS;

/** Whether it hasn't begun to charge yet. */
export const isWaiting = (status?: string | null) => stageOf(status) === WAITS;

export const hasActiveRunningSession = (status?: string | null) =>
  stageOf(status) === CHARGES || stageOf(status) === IS_OVER;

/** Whether nothing is left to do but to take the cable. */
export const isOver = (status?: string | null) => stageOf(status) >= IS_OVER;

/** Whether nothing more will happen to it, whether or not it has charged. */
export const hasSessionEnded = (status?: string | null) => stageOf(status) === HAS_ENDED;

/** Whether its charger has lost track of it: it may be over. */
export const isUnknown = (status?: string | null) => status === Unknown;

/** Whether it surely goes on. */
export const isStillCharging = (status?: string | null) =>
  stageOf(status) === CHARGES && !isUnknown(status);

/** Whether the car has surely come to it. */
export const hasCharged = (status?: string | null) =>
  status === Finished || (hasActiveRunningSession(status) && !isUnknown(status));

/** Whether the charger has heard that it shall end. */
export const isBeingStopped = (status?: string | null) => status === Stopping || isOver(status);
