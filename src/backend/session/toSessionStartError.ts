import { getResponseStatus } from '@/core/api';
import type { Identifier, RequestError } from '@/platform/backend-client';

export interface SessionStartError {
  status?: number;
  /** The session that must be paid first. */
  sessionId?: Identifier;
  message?: string;
}

/**
 * Why a charge can't start. Without an answer the record is empty. It lacks the response on purpose: a
 * refused start signs nobody out.
 */
export function toSessionStartError(failure: unknown): SessionStartError {
  const status = getResponseStatus(failure);
  if (status === undefined) return {};
  const { sessionId, message } = (failure as RequestError).response?.data ?? {};
  return { status, sessionId: sessionId as Identifier | undefined, message };
}

/** Somebody has looked at it. Otherwise an answer got lost, or a server fell over. */
export function isStartRefused(failure: unknown) {
  const { status } = (failure ?? {}) as SessionStartError;
  return !!status && status < 500;
}
