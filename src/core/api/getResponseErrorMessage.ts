import { isLoginOver, type RequestError } from '@/platform/backend-client';

const responseOf = (error: unknown) =>
  (error as Partial<RequestError> | null | undefined)?.response;

/** The HTTP status that the backend answered with, if it answered. */
export const getResponseStatus = (error: unknown) => responseOf(error)?.status;

/** The backend has looked at it and won't do it. Otherwise an answer got lost, or a server fell over. */
export const isRefused = (error: unknown) => (getResponseStatus(error) ?? 500) < 500;

/** Whoever wanted it is signed out, by this answer or since he asked. He is told that, and no more. */
export const isSignedOutBy = (error: unknown) =>
  isLoginOver(error) || getResponseStatus(error) === 401;

/** Nobody has looked at it: the driver has tried too often. */
export const isTooOften = (error: unknown) => getResponseStatus(error) === 429;

/** Somebody has looked at what was sent, and it won't do: to send it again is of no use. */
export const isDeclined = (error: unknown) => isRefused(error) && !isTooOften(error);

/**
 * What the backend says to the user about a failure: in all, and by form field. What a program says
 * about its own errors is for its developers.
 */
export function getResponseErrorMessage(error: unknown) {
  const body = responseOf(error)?.data;
  return body ? { message: body.message, fieldErrors: body.errors } : null;
}

export const isMessageNonEmpty = (message: string) => message.trim() !== '';
