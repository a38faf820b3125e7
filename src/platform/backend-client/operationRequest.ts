import type { Operation } from './Operation';

/** The HTTP form of a call. */
export function toRequest({ method, path, names }: Operation, values: unknown[]) {
  const named = new Map(names.map((name, index) => [name, values[index]]));
  const take = (name: string) => {
    const value = named.get(name);
    named.delete(name);
    return value;
  };
  return {
    method,
    url: path.replace(/:(\w+)/g, (_, name) => toPathPart(take(name))),
    data: take('body'),
    // As JSON, so that the backend can tell 1 from "1" and "" from nothing.
    params: Object.fromEntries([...named].map(([name, value]) => [name, JSON.stringify(value)])),
  };
}

/** The values of the call that a request came from. */
export function toArguments(
  { names }: Operation,
  request: { params: Record<string, string>; query: Record<string, unknown>; body?: unknown },
): unknown[] {
  return names.map((name) => {
    if (name === 'body') return request.body;
    const text = request.query[name];
    return typeof text === 'string' ? JSON.parse(text) : request.params[name];
  });
}

function toPathPart(value: unknown) {
  const text = String(value ?? '');
  // These would change which address is asked.
  if (['', '.', '..'].includes(text)) throw new Error(`"${text}" can't stand in an address`);
  return encodeURIComponent(text);
}
