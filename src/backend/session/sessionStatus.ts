import { SessionStatusEnum } from '@/platform/backend-client';

const NOT_RUNNING = new Set<string>([
  SessionStatusEnum.Starting,
  SessionStatusEnum.WaitingForStart,
  SessionStatusEnum.Pending,
  SessionStatusEnum.Finished,
  SessionStatusEnum.Failed,
  SessionStatusEnum.Expired,
]);

/** A status this version doesn't know counts as running, so that its session can still be stopped. */
export const hasActiveRunningSession = (status?: string | null) =>
  !!status && !NOT_RUNNING.has(status);

const ENDED = new Set<unknown>([
  SessionStatusEnum.Finished,
  SessionStatusEnum.Failed,
  SessionStatusEnum.Expired,
]);

/** Whether nothing more will happen to a session, whether or not it has charged. */
export const hasSessionEnded = (status?: string | null) => ENDED.has(status);

/** Whether it hasn't begun to charge yet. */
export const isWaiting = (status?: string | null) =>
  !hasActiveRunningSession(status) && !hasSessionEnded(status);

/** Whether the car has surely come to it. */
export const hasCharged = (status?: string | null) =>
  status === SessionStatusEnum.Finished ||
  (hasActiveRunningSession(status) && status !== SessionStatusEnum.Unknown);

/** Whether nothing is left to do but to take the cable. */
export const isOver = (status?: string | null) =>
  hasSessionEnded(status) || status === SessionStatusEnum.WaitingForLock;

/** Whether it surely goes on. One that the charger has lost track of may be over. */
export const isStillCharging = (status?: string | null) =>
  hasActiveRunningSession(status) && status !== SessionStatusEnum.Unknown && !isOver(status);

const STOPPING = new Set<unknown>([SessionStatusEnum.Stopping, SessionStatusEnum.WaitingForLock]);

/** Whether the charger has heard that it shall end. */
export const isBeingStopped = (status?: string | null) =>
  STOPPING.has(status) || hasSessionEnded(status);

/** Whether its charger has lost track of it: it may be over. */
export const isLost = (status?: string | null) => status === SessionStatusEnum.Unknown;

/** A charge goes only forward: it waits for its car, charges, waits for the cable to be taken, has ended. */
export function stageOf(status?: string | null) {
  if (hasSessionEnded(status)) return 3;
  if (isOver(status)) return 2;
  return hasActiveRunningSession(status) ? 1 : 0;
}
