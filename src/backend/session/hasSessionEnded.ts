import { SessionStatusEnum } from '@/platform/backend-client';

const ENDED = new Set<unknown>([
  SessionStatusEnum.Finished,
  SessionStatusEnum.Failed,
  SessionStatusEnum.Expired,
]);

/** Whether nothing more will happen to a session, whether or not it has charged. */
export const hasSessionEnded = (status?: string | null) => ENDED.has(status);
