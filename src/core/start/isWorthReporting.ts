import { RequestError } from '@/platform/backend-client';

/** Lost connections and refused requests are everyday life, not faults of the app. */
export function isWorthReporting(error: unknown) {
  if ((error as { code?: unknown } | null)?.code === 'ECONNABORTED') return false;
  return !(error instanceof RequestError) || (error.response?.status ?? 0) >= 500;
}
