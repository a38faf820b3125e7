import { hasSessionEnded } from '@/backend/session';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
} from '@/platform/backend-client';

/** Whether the driver's own charge keeps the charge point busy, also while it waits for his car. */
export const isOccupiedByDriver = (
  { identifier }: Pick<EVSESchema, 'identifier'>,
  session?: Pick<ChargingSessionSchema, 'evseId' | 'status'>,
) =>
  session?.evseId === identifier &&
  session.status !== SessionStatusEnum.Unknown &&
  !hasSessionEnded(session.status);
