import type { Operation } from './Operation';
import { RequestError } from './RequestError';

/** The HTTP form of a call. */
export function toRequest({ method, path, names }: Operation, values: unknown[]) {
  const valueOf = (name: string) => values[names.indexOf(name)];
  const pathParts = path.split('/');
  const queryNames = names.filter((name) => name !== 'body' && !pathParts.includes(`:${name}`));

  const toPathPart = (name: string) => {
    const part = String(valueOf(name) ?? '');
    if (!['', '.', '..'].includes(part)) return encodeURIComponent(part);
    // It would lead to another address.
    throw new RequestError(`Unusable ${name}`, { method, url: path }, 'ERR_BAD_REQUEST');
  };

  return {
    method,
    url: path.replace(/:(\w+)/g, (_, name) => toPathPart(name)),
    // As JSON, so that the backend can tell 1 from "1" and "" from nothing.
    params: Object.fromEntries(queryNames.map((name) => [name, JSON.stringify(valueOf(name))])),
    data: valueOf('body'),
  };
}

/** The values of the call that a request came from. */
export function toArguments(
  { names }: Operation,
  request: { params: Record<string, unknown>; query: Record<string, unknown>; body?: unknown },
): unknown[] {
  return names.map((name) => {
    if (name === 'body') return request.body;
    const text = request.query[name];
    return typeof text === 'string' ? JSON.parse(text) : request.params[name];
  });
}
