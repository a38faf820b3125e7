import { isRefused } from '../api';
import { mobileSDK } from '../backend-client';

/** Only a sign-in tells whether a password was set whose answer got lost. */
export async function tryPassword(email: string, password: string, signal?: AbortSignal) {
  try {
    return await mobileSDK.acquireToken(email, password, signal);
  } catch (refusal) {
    if (isRefused(refusal)) return undefined;
    throw refusal;
  }
}
