import { selectStartUnderWay } from '@/backend/session';
import { useActiveSession } from '@/charging/session-control';
import { useAppSelector } from '@/core/store';
import { SessionStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

const { Failed, Finished, Expired, Unknown } = SessionStatusEnum;
const LEAVES_CHOICE = new Set<unknown>([undefined, Failed, Finished, Expired, Unknown]);

const selectStatus = (session?: ChargingSessionSchema) => ({ status: session?.status });

/** Whether the driver can still change what he starts, and what pays for it. */
export function useIsStartOpen() {
  const { status } = useActiveSession(selectStatus);
  const startUnderWay = useAppSelector(selectStartUnderWay);
  return LEAVES_CHOICE.has(status) && !startUnderWay;
}
