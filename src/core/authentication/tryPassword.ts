import { isRefused } from '../api';
import { mobileSDK } from '../backend-client';

/**
 * Only a sign-in tells whether a password was set whose answer got lost. After a refusal it would succeed
 * with the old one, where that was chosen again.
 */
export async function tryPassword(
  failure: unknown,
  email: string,
  password: string,
  signal?: AbortSignal,
) {
  if (isRefused(failure)) return undefined;
  try {
    return await mobileSDK.acquireToken(email, password, signal);
  } catch (refusal) {
    if (isRefused(refusal)) return undefined;
    throw refusal;
  }
}
