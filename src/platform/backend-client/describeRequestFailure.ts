import type { RequestError } from './RequestError';

/**
 * All that a log or report may hold of a failed web request: its headers, query and bodies can carry
 * tokens, passwords and personal data. Undefined for any other error.
 */
export function describeRequestFailure(error: unknown) {
  if (!isRequestFailure(error)) return undefined;
  const { config, response, message } = error;
  const path = config?.url?.replace(/^\w+:\/\/[^/?#]*/, '').replace(/[?#].*/s, '');
  return { method: config?.method, path, status: response?.status, message };
}

type RequestFailure = { message?: string } & Partial<
  Pick<RequestError, 'response'> & { config: Partial<RequestError['config']> }
>;

const isRequestFailure = (error: unknown): error is RequestFailure =>
  typeof error === 'object' && error !== null && ('config' in error || 'response' in error);
