import { RequestError } from '@/platform/backend-client';

type Failure = Partial<Pick<RequestError, 'message' | 'code' | 'response'>>;

const isRecord = (error: unknown): error is Failure => typeof error === 'object' && error !== null;

/** The HTTP status that the backend answered with, if it answered. */
export const getResponseStatus = (error: unknown) =>
  isRecord(error) && error.response ? Number(error.response.status) : undefined;

/** What the backend says to the user about a failure: in all, and by form field. */
export function getResponseErrorMessage(error: unknown) {
  if (!isRecord(error)) return null;
  if (!(error instanceof RequestError) && !error.code) {
    return error instanceof Error ? { message: error.message } : null;
  }
  const body = error.response?.data;
  return body ? { message: body.message, fieldErrors: body.errors } : null;
}

export const isMessageNonEmpty = (message: string) => message.trim() !== '';
