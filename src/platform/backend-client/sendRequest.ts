import axios, { isAxiosError, isCancel } from 'axios';

import { listOf, mapOf, optional, recordWith, text, type Check } from './answers';
import { RequestError, type FailureBody } from './RequestError';

interface HttpRequest {
  method: string;
  url: string;
  headers?: Record<string, string>;
  params?: Record<string, string>;
  data?: unknown;
  timeout: number;
  signal?: AbortSignal;
}

/** Gives the answer's text. Errors call the request by `name`, which holds no value of the call. */
export async function sendRequest(request: HttpRequest, name: string): Promise<string> {
  const config = { method: request.method, url: name };
  try {
    const { data } = await axios.request<string>({
      ...request,
      responseType: 'text',
      // Browsers would first look for a cookie that the backend doesn't set.
      withXSRFToken: false,
      // Phones would keep the last driver's, and send them with the next one's token.
      withCredentials: false,
    });
    return data;
  } catch (error) {
    if (!isAxiosError<string>(error)) throw new RequestError(String(error), config);
    const { message, code, response } = error;
    const answer = response && readFailure(response);
    const reason = isCancel(error) ? 'ECONNABORTED' : code;
    throw new RequestError(message, config, reason, answer, response?.status);
  }
}

/** Gives the answer as what it has to be. Anything else is a failure. */
export async function sendJsonRequest<Answer>(
  request: HttpRequest,
  name: string,
  check: Check<Answer>,
): Promise<Answer> {
  const body = await sendRequest(request, name);
  try {
    return check(parse(body));
  } catch (error) {
    const config = { method: request.method, url: name };
    throw new RequestError(String(error), config, 'ERR_BAD_RESPONSE');
  }
}

function parse(body: string): unknown {
  if (!body) return undefined;
  // A hotspot's sign-in page, or a gateway's. The backend never heard of the request.
  if (/^\s*</.test(body)) throw new TypeError('A page in the place of an answer');
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

const failureBody = recordWith<FailureBody>({
  message: optional(text),
  errors: optional(mapOf(listOf(text))),
});

/**
 * The backend refuses in a record. A hotspot or a proxy does it with a page of its own, or without a word: it has
 * looked at nothing.
 */
function readFailure({ status, data }: { status: number; data: string }) {
  try {
    return { status, data: failureBody(parse(data)) };
  } catch {
    return status < 500 ? undefined : { status, data: {} };
  }
}
