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
    });
    return data;
  } catch (error) {
    if (!isAxiosError<string>(error)) throw new RequestError(String(error), config);
    const { message, code, response } = error;
    const answer = response && { status: response.status, data: toFailureBody(response.data) };
    throw new RequestError(message, config, isCancel(error) ? 'ECONNABORTED' : code, answer);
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

/** Servers between app and backend answer with pages of their own, which say nothing to the user. */
function toFailureBody(body: string): FailureBody {
  try {
    return failureBody(parse(body));
  } catch {
    return {};
  }
}
