export type FailureBody = {
  /** For the user. */
  message?: string;
  /** For the user, by form field. */
  errors?: Record<string, string[]>;
  /** What single operations add. */
  [field: string]: unknown;
};

/** Why a call failed. It holds nothing of what was sent, so it may be kept in the store. */
export class RequestError extends Error {
  readonly name = 'RequestError';

  constructor(
    message: string,
    readonly config: { method: string; url: string },
    /** "ECONNABORTED" when the request was given up. */
    readonly code?: string,
    /** The backend's own word. Missing when nothing answered, or only a server on the way. */
    readonly response?: { status: number; data: FailureBody },
    /** Whoever has answered. */
    readonly status = response?.status,
  ) {
    super(message);
  }
}

export const isUnauthorised = (error: unknown): error is RequestError =>
  error instanceof RequestError && error.status === 401;

/** For an answer that says nothing: a failure like any other. */
export const toSilence = ({ message, config }: RequestError) =>
  new RequestError(message, config, 'ERR_BAD_RESPONSE');

const LOGIN_OVER = 'ERR_LOGIN_OVER';

export const loginIsOver = (config = { method: '', url: '' }) =>
  new RequestError('The login is over', config, LOGIN_OVER);

/** Whether the user who wanted it has gone meanwhile. */
export const isLoginOver = (error: unknown) =>
  error instanceof RequestError && error.code === LOGIN_OVER;
