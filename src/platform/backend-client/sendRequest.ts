import axios, { isAxiosError, isCancel } from 'axios';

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

/** Gives the answer's value: undefined where the backend has nothing to say. */
export async function sendJsonRequest(request: HttpRequest, name: string): Promise<unknown> {
  const text = await sendRequest(request, name);
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    // A hotspot's sign-in page, for example.
    const config = { method: request.method, url: name };
    throw new RequestError('The answer is no JSON', config, 'ERR_BAD_RESPONSE');
  }
}

/** Servers between app and backend answer with pages of their own. */
function toFailureBody(text: string): FailureBody {
  try {
    const body = JSON.parse(text);
    return typeof body === 'object' && body ? body : {};
  } catch {
    return {};
  }
}
