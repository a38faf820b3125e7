/*
 * Names four kinds of client failure, each with its key as value.
 */
import type { ValueOf } from './values';

export const ClientErrorType = {
  UNAUTHORIZED: 'UNAUTHORIZED',
  TIMEOUT: 'TIMEOUT',
  NETWORK_ERROR: 'NETWORK_ERROR',
  NOT_FOUND: 'NOT_FOUND',
} as const;
export type ClientErrorType = ValueOf<typeof ClientErrorType>;
