import type { ActiveSessionResultSchema } from './records';

export interface Operation<Arguments extends unknown[] = never, Answer = unknown> {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** Each `:name` is filled from the argument of that name. */
  path: string;
  /** The arguments' names in the order of the call. `body` is sent as the body, the rest in the query. */
  names: readonly string[];
  /** Answers without a user's token. */
  isOpen?: boolean;
  /** Never set: carries the types of the call. */
  call?: (...values: Arguments) => Answer;
}

const operation =
  (method: Operation['method'], isOpen?: boolean) =>
  <Arguments extends unknown[], Answer = unknown>(
    path: string,
    ...names: string[]
  ): Operation<Arguments, Answer> => ({ method, path, names, isOpen });

const read = operation('GET');

/** Every operation of the backend, by group. Client, demo backend and types are made from this table. */
export const operations = {
  sessions: {
    getSessionActive: read<[], ActiveSessionResultSchema>('/sessions/active'),
  },
};
